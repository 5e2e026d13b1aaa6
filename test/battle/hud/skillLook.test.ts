import { expect, test, vi } from "vitest";
import { Node, Sprite, type SpriteFrame } from "#engine";
import { showIcon } from "../../../src/battle/hud/skillLook";
import { AssetLoader_Kelm } from "../../../src/framework/assets/AssetLoader_Kelm";

test("a slot that is used again does not show the icon of its last skill while the new one is on its way", async () => {
  const icons = vi.spyOn(AssetLoader_Kelm, "getSpriteFrame_itemIcon");
  const first = {} as SpriteFrame;
  const sprite = new Node().addComponent(Sprite);
  icons.mockResolvedValueOnce(first);
  await showIcon(sprite, 201);
  expect(sprite.spriteFrame).toBe(first);
  icons.mockReturnValueOnce(new Promise(() => {}));
  void showIcon(sprite, 202);
  expect(sprite.spriteFrame).toBeNull();
});
