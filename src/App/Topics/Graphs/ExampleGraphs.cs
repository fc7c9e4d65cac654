namespace Merovane.App.Topics.Graphs;

/// <summary>The four graphs of each lesson. In what order edges stand matters to Bellman-Ford and to topological sort; the others go by letter or by weight.</summary>
public static class ExampleGraphs
{
    public static IReadOnlyList<ExampleGraph> Dijkstra { get; } =
    [
        new(Graph.Parse("ABCDEF", "AB4 AC2 BD5 BE10 CB1 CD8 DE2 DF6 EF3", isDirected: true))
        {
            Places = [(110, 430), (362, 430), (236, 245), (488, 245), (614, 430), (740, 245)],
            WeightPlaces = [(224, 430), (169, 344), (421, 344), (476, 430), (292, 328), (350, 245), (544, 328), (602, 245), (673, 344)],
            StartFlag = (110, 498),
        },
        new(Graph.Parse("ABCDEF", "AB3 AC5 BD7 BE9 CE4 DF2 EF6", isDirected: true))
        {
            Places = [(110, 370), (262, 215), (262, 525), (558, 215), (558, 525), (710, 370)],
            WeightPlaces = [(178, 301), (187, 448), (398, 215), (402, 361), (398, 525), (626, 284), (626, 456)],
            StartFlag = (88, 440),
        },
        new(Graph.Parse("ABCDEF", "AB6 AC2 BF5 CB3 CD4 CE7 DE1 EF4", isDirected: true))
        {
            Places = [(236, 215), (488, 215), (362, 370), (236, 525), (488, 525), (614, 370)],
            WeightPlaces = [(350, 215), (291, 283), (543, 283), (422, 296), (307, 438), (417, 438), (350, 525), (548, 451)],
            StartFlag = (141, 215),
        },
        new(Graph.Parse("ABCDEF", "AB2 AC3 AD8 BD5 BE9 CD4 CF14 DE1 DF6 EF2", isDirected: true))
        {
            Places = [(110, 370), (262, 215), (262, 525), (414, 370), (566, 215), (718, 370)],
            WeightPlaces = [(178, 301), (187, 448), (250, 370), (330, 284), (402, 215), (330, 456), (479, 451), (482, 301), (554, 370), (634, 284)],
            StartFlag = (88, 440),
        },
    ];

    public static IReadOnlyList<ExampleGraph> BellmanFord { get; } =
    [
        new(Graph.Parse("ABCDEF", "AB5 BD3 AC2 CB1 CE6 DF4 EF1", isDirected: true))
        {
            Places = [(110, 430), (362, 430), (236, 245), (614, 430), (488, 245), (740, 245)],
            WeightPlaces = [(224, 430), (476, 430), (166, 347), (292, 328), (350, 245), (670, 347), (602, 245)],
            StartFlag = (110, 498),
        },
        new(Graph.Parse("ABCDEF", "AC3 CD4 AB5 BC-3 DF2 CE6 EF-1", isDirected: true))
        {
            Places = [(236, 215), (488, 215), (362, 370), (236, 525), (614, 370), (488, 525)],
            WeightPlaces = [(291, 283), (307, 438), (350, 215), (433, 283), (350, 525), (476, 370), (559, 438)],
            StartFlag = (141, 215),
        },
        new(Graph.Parse("ABCDEF", "AB7 BE4 EF3 AC6 CD1 DB-4 DF8", isDirected: true))
        {
            Places = [(110, 370), (414, 370), (262, 525), (558, 525), (566, 215), (718, 370)],
            WeightPlaces = [(250, 370), (482, 301), (634, 284), (178, 439), (398, 525), (494, 456), (629, 456)],
            StartFlag = (110, 308),
        },
        new(Graph.Parse("ABCDEF", "AB3 BC2 CD-6 DB1 DE2 EF1", isDirected: true))
        {
            Places = [(110, 370), (284, 370), (410, 215), (536, 370), (410, 525), (662, 525)],
            WeightPlaces = [(185, 370), (339, 302), (465, 283), (422, 370), (481, 438), (524, 525)],
            StartFlag = (110, 438),
        },
    ];

    public static IReadOnlyList<ExampleGraph> TopologicalSort { get; } =
    [
        new(Graph.Parse("ABCDEF", "AB AC BD CD CE DF EF", isDirected: true))
        {
            Places = [(110, 370), (262, 215), (262, 525), (558, 215), (558, 525), (710, 370)],
        },
        new(Graph.Parse("ABCDEF", "AC AD BC BE CD CE DF EF", isDirected: true))
        {
            Places = [(130, 215), (130, 525), (320, 370), (510, 215), (510, 525), (700, 370)],
        },
        new(Graph.Parse("ABCEFD", "CA CE AE AB EB EF BF BD FD", isDirected: true))
        {
            Places = [(236, 258), (488, 258), (110, 422), (362, 422), (614, 422), (740, 258)],
        },
        new(Graph.Parse("DEFABC", "DA DB EB BC FC", isDirected: true))
        {
            Places = [(140, 215), (140, 370), (140, 525), (400, 215), (400, 370), (660, 448)],
        },
    ];

    /// <summary>Prim and Kruskal find the same tree in them.</summary>
    public static IReadOnlyList<ExampleGraph> SpanningTrees { get; } =
    [
        new(Graph.Parse("ABCDEF", "AB40 AC8 BD60 BE10 CE50 DF20 EF70"))
        {
            Places = [(110, 370), (226, 215), (226, 525), (442, 215), (442, 525), (558, 370)],
            WeightPlaces = [(177, 280), (183, 468), (334, 215), (334, 370), (334, 525), (500, 293), (509, 435)],
            StartFlag = (67, 446),
        },
        new(Graph.Parse("ABCDEF", "AB8 AC30 BC12 BD20 CD5 CE60 DE50 DF90 EF3"))
        {
            Places = [(86, 410), (185, 262), (284, 410), (383, 262), (482, 410), (581, 262)],
            WeightPlaces = [(145, 321), (185, 410), (231, 330), (284, 262), (343, 321), (383, 410), (429, 330), (482, 262), (541, 321)],
            StartFlag = (87, 478),
        },
        new(Graph.Parse("ABCDEF", "AB80 AC20 BC60 BF50 CD30 CE40 DE10 EF70"))
        {
            Places = [(204, 215), (424, 215), (314, 370), (204, 525), (424, 525), (534, 370)],
            WeightPlaces = [(314, 215), (259, 293), (380, 277), (479, 293), (270, 432), (369, 448), (314, 525), (490, 432)],
            StartFlag = (109, 215),
        },
        new(Graph.Parse("ABCDEF", "AB80 AC5 AD90 BD30 BE40 CD70 CF95 DE20 DF50 EF60"))
        {
            Places = [(110, 370), (226, 215), (226, 525), (342, 370), (458, 215), (574, 370)],
            WeightPlaces = [(177, 280), (183, 468), (226, 370), (284, 293), (342, 215), (293, 435), (400, 448), (409, 280), (458, 370), (516, 293)],
            StartFlag = (67, 446),
        },
    ];

    public static IReadOnlyList<ExampleGraph> BreadthFirst { get; } =
    [
        new(Graph.Parse("ABCDEF", "AB AE BC CD EF"))
        {
            Places = [(116, 349), (308, 219), (500, 219), (692, 219), (308, 479), (500, 479)],
            StartFlag = (94, 417),
        },
        new(Graph.Parse("ABCDEF", "AB AD BC CF DE EF"))
        {
            Places = [(116, 349), (308, 219), (500, 219), (308, 479), (500, 479), (692, 349)],
            StartFlag = (94, 417),
        },
        new(Graph.Parse("ABCDEF", "AB AE BC BE CF DE DF EF"))
        {
            Places = [(116, 349), (308, 219), (540, 179), (540, 519), (308, 479), (692, 349)],
            StartFlag = (94, 417),
        },
        new(Graph.Parse("ABCDEF", "AB AF BC BF CD CF DE DF EF"))
        {
            Places = [(116, 459), (206, 259), (404, 179), (602, 259), (692, 459), (404, 459)],
            StartFlag = (116, 527),
        },
    ];

    public static IReadOnlyList<ExampleGraph> DepthFirst { get; } =
    [
        new(Graph.Parse("ABCDEFGHI", "AB AC BD BE BF CG FH GI"))
        {
            Places = [(316, 145), (200, 275), (490, 275), (84, 405), (200, 405), (316, 405), (490, 405), (316, 535), (490, 535)],
            StartFlag = (217, 145),
        },
        new(Graph.Parse("ABCDEFGHI", "AB AE AH BC CD EF FG HI"))
        {
            Places = [(316, 145), (116, 275), (116, 405), (116, 535), (316, 275), (316, 405), (316, 535), (516, 275), (516, 405)],
            StartFlag = (217, 145),
        },
        new(Graph.Parse("ABCDEFGHI", "AB AI BC CD DE EF EG GH HI"))
        {
            Places = [(116, 190), (316, 190), (516, 190), (516, 350), (516, 510), (316, 350), (316, 510), (116, 510), (116, 350)],
            StartFlag = (116, 129),
        },
        new(Graph.Parse("ABCDEFGHI", "AB AI BC CD CF DE FI GH HI"))
        {
            Places = [(184, 350), (184, 190), (350, 190), (516, 190), (516, 350), (350, 350), (516, 510), (350, 510), (184, 510)],
            StartFlag = (89, 350),
        },
    ];
}
