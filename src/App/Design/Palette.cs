namespace Merovane.App;

/// <summary>The colours of the program, named after what they stand for.</summary>
public static class Palette
{
    // Grounds and fields
    public static readonly Color Board = Color.FromHex("#669ABA");
    public static readonly Color Mist = Color.FromHex("#EDF2F5");
    public static readonly Color Page = Color.FromHex("#F6F8FA");
    public static readonly Color CodeGround = Color.FromHex("#DDE7ED");
    public static readonly Color CodeTitleGround = Color.FromHex("#C8C8C8");
    public static readonly Color NoteStripe = Color.FromHex("#5AB6D6");
    public static readonly Color Paper = Color.White;
    public static readonly Color Shelf = Color.FromHex("#E4EBF0");
    public static readonly Color Rule = Color.FromHex("#D2DCE3");
    public static readonly Color Pencil = Color.FromHex("#7D93A1");
    public static readonly Color Slate = Color.FromHex("#4C6E86");
    public static readonly Color Shade = Color.FromHex("#16303F");

    // Texts
    public static readonly Color Ink = Color.FromHex("#2E2E2E");
    public static readonly Color Label = Color.FromHex("#494646");
    public static readonly Color Index = Color.FromHex("#565656");
    public static readonly Color MenuText = Color.FromHex("#393939");
    public static readonly Color ButtonText = Color.FromHex("#4E4D4D");
    public static readonly Color Off = Color.FromHex("#989898");

    // Controls
    public static readonly Color Blue = Color.FromHex("#20639B");
    public static readonly Color BlueHover = Color.FromHex("#2A75B3");
    public static readonly Color BluePressed = Color.FromHex("#174C79");
    public static readonly Color BlueLip = Color.FromHex("#123F66");
    public static readonly Color BlueOff = Color.FromHex("#DCE4E9");
    public static readonly Color ShelfOff = Color.FromHex("#F1F5F7");
    public static readonly Color KeyOff = Color.FromHex("#B7C0C6");
    public static readonly Color ScrollThumb = Slate.Faded(0.8f);
    public static readonly Color Hover = Color.FromHex("#DCEAF4");
    public static readonly Color Pressed = Color.FromHex("#C5DCEC");
    public static readonly Color DialogHover = Color.FromHex("#E6F0F7");
    public static readonly Color DialogButtonText = Color.FromHex("#0049AD");
    public static readonly Color DialogButtonOutline = Color.FromHex("#848484");

    // What steps say about things on the board
    public static readonly Color Look = Color.FromHex("#FFDF67");
    public static readonly Color Done = Color.FromHex("#B8E589");
    public static readonly Color LeftPart = Color.FromHex("#A9E1F0");
    public static readonly Color RightPart = Color.FromHex("#F3A9AF");
    public static readonly Color DoneStrip = Color.FromHex("#97CB63");
    public static readonly Color Link = Color.FromHex("#3A75CC");
    public static readonly Color Edge = Color.FromHex("#0051FF");
    public static readonly Color Weight = Color.FromHex("#008BFF");
    public static readonly Color TreeEdge = Color.FromHex("#7B7E47");
    public static readonly Color Way = Color.FromHex("#555555");
    public static readonly Color VisitedDepthFirst = Color.FromHex("#F3A9AF");
    public static readonly Color VisitedBreadthFirst = Color.FromHex("#A9E1F0");
    public static readonly Color Visited = Color.FromHex("#C3E99A");
    public static readonly Color Settled = Color.FromHex("#2F7D32");
    public static readonly Color Wrong = Color.FromHex("#B3261E");
    public static readonly Color Nothing = Color.FromHex("#8A949B");
    public static readonly Color RedNode = Color.FromHex("#C35450");
    public static readonly Color BlackNode = Color.FromHex("#414141");
    public static readonly Color Alert = Color.FromHex("#D8433B");

    // Groups of topics and tabs of dialogs
    public static readonly Color GroupBlue = Color.FromHex("#88CADD");
    public static readonly Color GroupYellow = Color.FromHex("#EED965");
    public static readonly Color GroupGreen = Color.FromHex("#B3E86E");
    public static readonly Color GroupPink = Color.FromHex("#DD7F86");
    public static readonly Color WalksBookmark = Color.FromHex("#FFF7C0");

    private const float LeastLightForInk = 0.5f;

    /// <summary>What can be read on a colour: ink or paper.</summary>
    public static Color InkOn(Color ground) => 0.3f * ground.R + 0.59f * ground.G + 0.11f * ground.B < LeastLightForInk ? Paper : Ink;
}
