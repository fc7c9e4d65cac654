using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>All pictures of the lesson, in the order in which they come.</summary>
public sealed class ArrayBoard : Component
{
    public ArrayBoard() => Object.AddAll([
        LinearStructures, OtherStructures, Array, Dial, Purpose, EmptyPlaces, StaticAndDynamic, Planets, Phone, HowToGrow,
        SizeAndCapacity, GrowingArray, GrowthCost, Halving, DeletingLast, Examples, Front, Front.InsertSign, Front.DeleteSign,
        Anywhere, Full, MovingCost, SummaryTitle, Summary]);

    public LessonPicture LinearStructures { get; } = ArrayPictures.Structures(areLinear: true);
    public LessonPicture OtherStructures { get; } = ArrayPictures.Structures(areLinear: false);
    public ArrayFigure Array { get; } = new();
    public LessonPicture Dial { get; } = ArrayPictures.Dial();
    public LessonPicture Purpose { get; } = ArrayPictures.Purpose();
    public EmptyPlaces EmptyPlaces { get; } = new();
    public LessonPicture StaticAndDynamic { get; } = ArrayPictures.StaticAndDynamic();
    public LessonPicture Planets { get; } = ArrayPictures.Planets();
    public ChatPhone Phone { get; } = new();
    public LessonTitle HowToGrow { get; } = new("array_picture_how_to_grow");
    public SizeAndCapacity SizeAndCapacity { get; } = new();
    public GrowingArray GrowingArray { get; } = new();
    public CostChart GrowthCost { get; } = new("array_picture_time_to_append");
    public LessonPicture Halving { get; } = ArrayPictures.Halving();
    public LessonPicture DeletingLast { get; } = ArrayPictures.DeletingLast();
    public LessonSummary Examples { get; } = new("array_picture_examples", ("Java", "ArrayList"), ("Python", "list"), ("C++", "vector"), ("C#", "List"));
    public FrontFigure Front { get; } = new();
    public LessonPicture Anywhere { get; } = ArrayPictures.Anywhere();
    public LessonPicture Full { get; } = ArrayPictures.Full();
    public CostChart MovingCost { get; } = new("array_picture_time_to_change");
    public LessonTitle SummaryTitle { get; } = new("lesson_summary_title");
    public LessonSummary Summary { get; } = new("lesson_summary_title",
        (TextLookup.Get("array_summary_access"), "O(1)"),
        (TextLookup.Get("array_summary_end"), TextLookup.Get("array_summary_end_cost")),
        (TextLookup.Get("array_summary_elsewhere"), "O(n)"),
        (TextLookup.Get("array_summary_find"), TextLookup.Get("array_summary_find_cost")));
}
