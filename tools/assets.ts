// Everything that is made from sources before the game can run; what is up to date is left alone.
import "./art/main";
import "./fonts/main";
