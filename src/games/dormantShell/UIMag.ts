import { Component } from "#engine";
import { BaseUI } from "./BaseUI";
import { UIType } from "./UIType";

/**
 * Shows and hides the shell's panels, which are its children. Nothing in this game starts them: see the
 * README beside this file.
 */
export class UIMag extends Component {
  static ins: UIMag | null = null;
  readonly m_ui = new Map<string, BaseUI>();

  override onLoad(): void {
    UIMag.ins = this;
    globalThis.UIMag = this;
  }

  override start(): void {
    for (const node of this.node.children) {
      const panel = node.getComponent(BaseUI);
      if (panel) this.m_ui.set(node.name, panel);
      node.active = node.name === UIType.PreStartUI;
    }
  }

  ShowUI(name: string, isAnimated = true, onShown?: () => void): void {
    const panel = this.find(name);
    panel?.onShow(isAnimated, onShown);
    if (panel) panel.node.siblingIndex = this.node.children.length;
  }

  HideUI(name: string, isAnimated = true, onHidden?: () => void): void {
    this.find(name)?.onHide(isAnimated, onHidden);
  }

  HideAllUI(): void {
    for (const { node } of this.m_ui.values()) node.active = false;
  }

  showGameUI(): void {
    this.HideAllUI();
    this.ShowUI(UIType.GameUI);
  }

  private find(name: string): BaseUI | undefined {
    const panel = this.m_ui.get(name);
    if (!panel) console.log(`没有这个UI ==> ${name}`);
    return panel;
  }
}
