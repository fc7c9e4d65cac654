namespace Merovane.Engine.Tests;

public sealed class FilmTests : IDisposable
{
    private readonly World world = new();
    private readonly Shape card = new() { Name = "card", Color = Color.White };
    private readonly Label label = new() { Name = "label", Text = "7" };
    private readonly SceneObject row = new("row");
    private readonly SceneObject free = new("free") { IsFree = true, Children = [new Shape { Name = "toy" }] };
    private readonly Film film;

    public FilmTests()
    {
        row.AddAll([card, label]);
        world.Scenes.Add("scene", () => new SceneObject { Children = [row, free, new Canvas { Children = [new Shape { Name = "button" }] }] });
        world.Scenes.Load("scene");
        world.Tick();
        film = new Film(card);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Played_backwards_it_shows_every_picture_again_and_ends_with_the_first()
    {
        var pictures = new List<string> { Look() };
        var newcomer = new Shape { Name = "newcomer" };
        film.Start();
        Move(card, (4, 0), 40);
        for (var tick = 0; world.IsMoving; tick++)
        {
            if (tick == 10)
                row.Add(newcomer);
            if (tick == 20)
            {
                (label.Text, label.Color, label.IsActive) = ("8", Color.Black, false);
                newcomer.Alpha = 0.5f;
                label.Object.MoveInto(newcomer, 0);
            }
            if (tick == 30)
                newcomer.Object.Leave();
            if (Look() != pictures[^1])
                pictures.Add(Look());
            world.Tick();
        }

        var ticks = 0;
        var isDone = false;
        film.Rewind(() => isDone = true);
        for (; !isDone; ticks++)
        {
            Assert.Contains(Look(), pictures);
            world.Tick();
        }
        Assert.Equal(pictures[0], Look());
        Assert.InRange(ticks, 18, 21);
    }

    [Theory]
    [InlineData(24, 1)]
    [InlineData(32, 2)]
    [InlineData(53, 2)]
    [InlineData(100, 2)]
    public void The_way_back_is_as_even_as_the_way_there(int length, float step)
    {
        film.Start();
        Move(card, (length, 0), length);
        while (world.IsMoving)
            world.Tick();

        var places = new List<float> { card.Position.X };
        var isDone = false;
        for (film.Rewind(() => isDone = true); !isDone; world.Tick())
            places.Add(card.Position.X);
        var steps = places.Zip(places.Skip(1), static (from, to) => from - to).Where(static way => way > 0);
        Assert.All(steps.SkipLast(1), way => Assert.Equal(step, way, 0.01f));
    }

    [Fact]
    public void What_moves_after_the_step_goes_back_in_a_blink_however_long_it_was_moved()
    {
        var before = Look();
        film.Start();
        card.Position = (1, 0);
        film.GoOn();
        for (var i = 0; i < 1000; i++, world.Tick())
            card.Position = (1, 0.01f * i);
        card.Position = (1, 20);
        var (ticks, isDone) = (1, false);
        film.Rewind(() => isDone = true);
        world.Tick();
        Assert.InRange(card.Position.Y, 15, 20);
        for (; !isDone; ticks++)
            world.Tick();
        Assert.Equal((before, true), (Look(), ticks < 15));
    }

    [Fact]
    public void Cut_in_the_middle_everything_is_at_once_as_it_was_and_nothing_moves_any_more()
    {
        var (before, hasReported) = (Look(), false);
        film.Start();
        Move(card, (4, 0), 40, () => hasReported = true);
        for (var i = 0; i < 10; i++)
            world.Tick();
        film.Cut();
        for (var i = 0; i < 50; i++)
            world.Tick();
        Assert.Equal((before, false), (Look(), hasReported));
    }

    [Fact]
    public void What_still_moves_when_the_next_step_begins_ends_first_and_belongs_to_the_step_before()
    {
        film.Start();
        Move(card, (4, 0), 40);
        world.Tick();
        var next = new Film(card);
        next.Start();
        Assert.Equal((4f, 0f), (card.Position.X, card.Position.Y));
        next.Cut();
        Assert.Equal(4, card.Position.X);
        film.Cut();
        Assert.Equal(0, card.Position.X);
    }

    /// <summary>Nobody waits for what moves on after its step, so it may be anywhere when it is taken back.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(10)]
    public void What_still_moves_goes_back_from_where_it_is(int ticksInStep)
    {
        film.Start();
        Move(card, (4, 0), 40);
        for (var tick = 1; tick <= 10; tick++)
        {
            world.Tick();
            if (tick == ticksInStep)
                film.GoOn();
        }
        var (place, isDone) = (card.Position.X, false);
        for (film.Rewind(() => isDone = true); !isDone; world.Tick())
        {
            Assert.InRange(card.Position.X, 0, place);
            place = card.Position.X;
        }
        Assert.Equal(0, card.Position.X);
    }

    [Fact]
    public void The_dock_and_what_the_learner_plays_with_are_not_on_it()
    {
        var (toy, button) = (free.Children[0], world.Root.Find<Canvas>()!.Object.Children[0]);
        film.Start();
        toy.Position = button.Position = (3, 3);
        var dialog = new Canvas();
        row.Parent!.Add(dialog);
        film.Cut();
        Assert.Equal((3f, 3f, row.Parent), (toy.Position.X, button.Position.X, dialog.Object.Parent));
    }

    [Fact]
    public void What_cannot_be_taken_back_is_told_and_all_else_goes_back()
    {
        var failures = 0;
        world.RaisesFailures = false;
        world.Failed += _ => failures++;
        film.Start();
        card.Position = (3, 3);
        label.Object.Leave();
        label.Destroy();
        world.Tick();
        card.Position = (4, 4);
        film.Cut();
        Assert.Equal((1, 0f), (failures, card.Position.X));
    }

    private static void Move(Component thing, Vector3 to, float ticks, Action? done = null)
    {
        var from = thing.Position;
        new Motion(thing) { Target = thing, Ticks = ticks, Change = share => thing.Position = Vector3.Lerp(from, to, share), Done = done }.Play();
    }

    private string Look() => string.Join("; ", world.SeenLooks().Select(seen =>
        $"{seen.Look.Object.Parent}/{seen.Look.Name} {seen.Look.WorldPosition} {seen.Alpha} {seen.Look.Describe()}"));
}
