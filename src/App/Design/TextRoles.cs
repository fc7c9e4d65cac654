namespace Merovane.App;

/// <summary>How each kind of text is set. Short labels are centred by their capitals, longer texts start at the left.</summary>
public static class TextRoles
{
    private const string Sans = "OpenSans-SemiBold SDF";
    private const string SansBold = "OpenSans-Bold SDF";
    private const string SansRegular = "OpenSans-Regular SDF";
    private const string Serif = "Lora-SemiBold SDF";
    private const string SerifBold = "Lora-Bold SDF";
    private const string SerifRegular = "Lora-Regular SDF";
    private const string Code = "JetBrainsMono-Regular SDF";

    // Eight letters: further in than the block that a long line may begin.
    private const float CodeIndent = 4.8f;

    // Titles
    public static readonly TextStyle HomeTitle = new(Serif, 44) { VerticalAlign = VerticalAlign.Baseline };
    public static readonly TextStyle SceneTitle = new(Serif, 34) { VerticalAlign = VerticalAlign.Baseline };
    public static readonly TextStyle DialogHeading = Centred(Serif, 33);
    public static readonly TextStyle DialogPageTitle = new(SerifBold, 33) { Align = HorizontalAlign.Center };
    public static readonly TextStyle CodePageTitle = new(SerifBold, 40) { Align = HorizontalAlign.Center };
    public static readonly TextStyle DialogSectionTitle = new(Serif, 33);
    public static readonly TextStyle CodePageSectionTitle = new(Serif, 37);
    public static readonly TextStyle CardTitle = Centred(Sans, 30) with { LineHeight = 34 };

    // Reading
    public static readonly TextStyle DialogText = new(SerifRegular, 33) { LineHeight = 44 };
    public static readonly TextStyle CodePageText = new(SerifRegular, 34) { LineHeight = 46 };
    public static readonly TextStyle DialogCode = new(Code, 26) { LineHeight = 34.5f, WrapIndent = CodeIndent, IsCode = true };
    public static readonly TextStyle CodePageCode = new(Code, 30) { LineHeight = 41, WrapIndent = CodeIndent, IsCode = true };
    public static readonly TextStyle PageCaption = new("SourceSansPro-Regular SDF", 30) { Align = HorizontalAlign.Center };
    public static readonly TextStyle StepMessage = new(SansRegular, 30) { LineHeight = 38, VerticalAlign = VerticalAlign.CapHeight, BreaksWell = true };
    public static readonly TextStyle LongStepMessage = StepMessage with { Size = 28, LineHeight = 35 };

    // Controls
    public static readonly TextStyle GameMenuEntry = new(Sans, 30) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle OptionsEntry = new(Sans, 28) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle PrimaryButton = Centred(Sans, 28);
    public static readonly TextStyle Button = Centred(Sans, 24);
    public static readonly TextStyle Hint = new(Sans, 23) { LineHeight = 27, VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle Badge = new(Sans, 22) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle Note = new(Sans, 20) { VerticalAlign = VerticalAlign.CapHeight, BreaksWell = true };
    public static readonly TextStyle Choice = new(SansRegular, 24) { VerticalAlign = VerticalAlign.CapHeight, MinSize = 18, MaxLines = 1 };
    public static readonly TextStyle CodeSample = Centred(Code, 20);
    public static readonly TextStyle DialValue = Centred(Sans, 72);
    public static readonly TextStyle DialogCell = Centred(Sans, 38) with { MinSize = 20, MaxLines = 1 };
    public static readonly TextStyle TabLabel = new(Sans, 21) { LineHeight = 27, VerticalAlign = VerticalAlign.CapHeight, MinSize = 18 };

    // The board
    public static readonly TextStyle Pointer = Centred(Sans, 22);
    public static readonly TextStyle SmallLabel = Centred(Sans, 20);
    public static readonly TextStyle CellValue = Centred(Sans, 50);
    public static readonly TextStyle ListNode = Centred(Sans, 40);
    public static readonly TextStyle HashKey = new(SansBold, 28) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle HashValue = new(Sans, 18) { Align = HorizontalAlign.Right, VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle HashedKey = Centred(SansBold, 60);
    public static readonly TextStyle SlotNumber = Centred(SansBold, 30);
    public static readonly TextStyle Vertex = Centred(Sans, 34);
    public static readonly TextStyle TreeKey = Centred(Sans, 31);
    public static readonly TextStyle ChapterTitle = Centred(Serif, 56) with { LineHeight = 70 };
    public static readonly TextStyle SheetTitle = Centred(Serif, 34);
    public static readonly TextStyle SummaryText = new(SansRegular, 28) { VerticalAlign = VerticalAlign.CapHeight, MinSize = 20, MaxLines = 1 };
    public static readonly TextStyle SummaryResult = new(Sans, 28) { Align = HorizontalAlign.Right, VerticalAlign = VerticalAlign.CapHeight, MinSize = 20, MaxLines = 1 };
    public static readonly TextStyle ChartName = new(SansBold, 28) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle ChartCaption = new(Sans, 24) { VerticalAlign = VerticalAlign.CapHeight, MinSize = 20 };
    public static readonly TextStyle BoardWords = new(Sans, 28) { LineHeight = 38, BreaksWell = true, VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle BoardCode = Centred(Code, 30);
    public static readonly TextStyle ExpressionSign = Centred(Sans, 46);
    public static readonly TextStyle WebPageTitle = new(Serif, 44) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle Address = new(SansRegular, 26) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle FileType = Centred(SansBold, 20);
    public static readonly TextStyle DefinitionTitle = new(Serif, 34) { LineHeight = 44, VerticalAlign = VerticalAlign.CapHeight, BreaksWell = true };
    public static readonly TextStyle DefinitionText = new(SansRegular, 28) { LineHeight = 36, BreaksWell = true };
    public static readonly TextStyle LetterMark = Centred(SansBold, 23);
    public static readonly TextStyle NodeMark = Centred(SansBold, 20);
    public static readonly TextStyle Weight = Centred(SansBold, 26);
    public static readonly TextStyle QueuedEdge = Centred(SansBold, 24);
    public static readonly TextStyle QueuedWeight = Centred(Sans, 24);
    public static readonly TextStyle MatrixZero = Centred(SansRegular, 26);

    public static readonly TextStyle Legend = new(Sans, 24) { VerticalAlign = VerticalAlign.CapHeight };
    public static readonly TextStyle PathText = new(Sans, 32) { VerticalAlign = VerticalAlign.CapHeight };

    public static readonly TextStyle TableHeading = Centred(SansBold, 28);
    public static readonly TextStyle TableValue = Centred(Sans, 38) with { MinSize = 24, MaxLines = 1 };
    public static readonly TextStyle TableNote = Centred(Sans, 23);
    public static readonly TextStyle TableName = new(Sans, 21) { VerticalAlign = VerticalAlign.CapHeight, MinSize = 16, MaxLines = 1 };

    public static readonly TextStyle DebugText = new(Code, 18);

    private static TextStyle Centred(string font, float size) =>
        new(font, size) { Align = HorizontalAlign.Center, VerticalAlign = VerticalAlign.CapHeight };
}
