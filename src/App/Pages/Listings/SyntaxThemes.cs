namespace Merovane.App;

/// <summary>Knows the colours of every syntax theme.</summary>
public static class SyntaxThemes
{
    // Marked are, in this order: keywords, numbers, comments, methods, strings, constants.
    public static SyntaxColorSet GetColorSet(SyntaxTheme themeName) => themeName switch
    {
        SyntaxTheme.Magula => new(Color.FromBytes(0, 0, 0), Color.FromBytes(244, 244, 244),
            "#000080", "#880000", "#777777", "#000080", "#005500", "#020C7E"),
        SyntaxTheme.Xcode => new(Color.FromBytes(0, 0, 0), Color.FromBytes(255, 255, 255),
            "#AA0D91", "#1C00CF", "#007400", "#1C00CF", "#C41A16", "#5C2699"),
        SyntaxTheme.A11YLight => new(Color.FromBytes(84, 84, 84), Color.FromBytes(254, 254, 254),
            "#7928A1", "#AA5D00", "#696969", "#007FAA", "#008000", "#AA5D00"),
        SyntaxTheme.RailsCasts => new(Color.FromBytes(230, 225, 220), Color.FromBytes(35, 35, 35),
            "#C26230", "#A5C261", "#BC9458", "#FFC66D", "#A5C261", "#6D9AB9"),
        SyntaxTheme.Obsidian => new(Color.FromBytes(224, 226, 228), Color.FromBytes(40, 43, 46),
            "#93C763", "#FFCD22", "#818E96", "#e0e2e4", "#EC7600", "#8EBBAD"),
        SyntaxTheme.AtomOneDarkReasonable => new(Color.FromBytes(171, 178, 191), Color.FromBytes(40, 44, 52),
            "#F92672", "#D19A66", "#B18EB1", "#61AEEE", "#98C379", "#E5BF80"),
        SyntaxTheme.GruvBoxDark => new(Color.FromBytes(235, 219, 178), Color.FromBytes(40, 40, 40),
            "#FB4934", "#D3869B", "#928374", "#83A598", "#B8BB26", "#D3869B"),
        _ => throw new ArgumentOutOfRangeException(nameof(themeName), themeName, null),
    };
}
