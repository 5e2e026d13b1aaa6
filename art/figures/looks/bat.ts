import type { Figure } from "../figure";
import { type Flyer, flyer } from "../flyers";

interface Coat extends Pick<Flyer, "scale" | "wing" | "style"> {
  fur: string;
  eyes: string;
}

/** Bats of any colour. */
export const batIn = ({ fur, eyes, ...coat }: Coat): Figure =>
  flyer({
    ...coat,
    body: (fig) =>
      fig
        .p(
          "M-22 -30L-17 -47L-4 -32Q4 -34 10 -32L22 -47L27 -28Q34 -4 24 12Q14 26 2 26Q-14 26 -22 10Q-30 -8 -22 -30Z",
          fur,
          { k: 6 },
        )
        .f("M-18 -30L-15 -40L-8 -31ZM14 -31L21 -40L23 -29Z", "#b56a78")
        .f(fig.e(-3, -8, 7.5), eyes)
        .f(fig.e(17, -8, 7), eyes)
        .f(fig.e(-1, -7, 3.4), "#2a2320")
        .f(fig.e(18, -7, 3.2), "#2a2320")
        .l("M-13 -20L4 -14M27 -20L13 -14", 4)
        .f("M-2 6Q8 2 18 6Q14 16 7 16Q0 15 -2 6Z", "#7a2018")
        .f("M1 5l3 8l3 -8ZM10 5l3 8l3 -8Z", "#fff"),
  });

export const bat = batIn({ scale: 1.05, wing: "#c44a5c", fur: "#7b4a80", eyes: "#ffd24a" });
