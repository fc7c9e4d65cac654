namespace Merovane.App.Tests;

/// <summary>A board on which the learner puts cards in a row, takes them away and moves a marker in between.</summary>
public sealed class CommandsTests : StageTest
{
    private readonly SceneObject board = new("board");
    private readonly Shape marker = new() { Name = "marker", Color = Palette.Look };
    private readonly Commands<Shape[]> commands;
    private Shape[] shown = [];

    public CommandsTests()
    {
        commands = new([], state => shown = state);
        board.AddAll([marker, commands]);
        World.Scenes.Add("scene", () => new SceneObject { Children = [board] });
        World.Scenes.Load("scene");
        Ticks(1);
    }

    [Fact]
    public void Random_commands_can_be_taken_back_and_done_again_whatever_the_learner_moves_between_them()
    {
        var random = new Random(5);
        var before = new Dictionary<int, (Shape[] State, string Picture)>();
        var undone = 0;
        for (var i = 0; i < 1000; i++)
        {
            Settle();
            if (random.Next(3) == 0)
                marker.Position = (random.Next(5), 2);
            if (random.Next(5) > 1)
            {
                before[commands.Count] = (commands.State, Look());
                Play(random.Next(commands.State.Length + 1), isInsertion: random.Next(2) == 0);
            }
            else if (commands.Count > 0)
            {
                commands.Undo();
                Assert.Equal(before[commands.Count].State, shown);
                Settle();
                Assert.Equal(before[commands.Count].Picture, Look());
                undone++;
            }
            Ticks(random.Next(9));
            // While something plays nothing else is heard.
            if (!commands.IsIdle)
                commands.Undo();
        }
        Settle();
        Assert.InRange(undone, 200, 500);
        Assert.Equal(commands.State, board.FindAll<Shape>().Where(card => card != marker).OrderBy(card => card.Position.X));

        void Play(int place, bool isInsertion)
        {
            var state = commands.State;
            if (isInsertion)
            {
                var card = new Shape { Name = "card", Position = (place, -1), Alpha = 0 };
                Shape[] after = [.. state[..place], card, .. state[place..]];
                commands.Do(after, Animations.AtOnce(() => board.Add(card)).Then(Arrange(after)));
            }
            else if (place < state.Length)
            {
                Shape[] after = [.. state[..place], .. state[(place + 1)..]];
                commands.Do(after, Animations.Together(state[place].FadeTo(0).Then(state[place].Object.Leave), Arrange(after)));
            }
        }

        static Animation Arrange(Shape[] cards) =>
            Animations.Together(cards.Select((card, i) => Animations.Together(card.MoveTo((i, 0)), card.FadeTo(1))));
    }

    [Fact]
    public void Another_command_waits_for_nobody_but_is_dropped_while_one_plays()
    {
        commands.Do([marker], marker.MoveTo((3, 0)));
        commands.Do([], marker.MoveTo((9, 9)));
        commands.Undo();
        Settle();
        Assert.Equal((1, 1, 3f), (commands.State.Length, commands.Count, marker.Position.X));
        commands.Forget();
        commands.Undo();
        Assert.Equal((1, 0), (shown.Length, commands.Count));
    }

    private void Settle()
    {
        while (World.IsMoving)
            World.Tick();
    }

    private string Look() => string.Join("; ", World.SeenLooks().Select(seen => $"{seen.Look.Name} {seen.Look.Position} {seen.Alpha}"));
}
