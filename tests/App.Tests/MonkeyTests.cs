using SkiaSharp;

namespace Merovane.App.Tests;

/// <summary>Somebody who clicks everywhere, turns the wheel and keeps pressing Escape. Every failure ends the test.</summary>
public sealed class MonkeyTests : IDisposable
{
    private const int Actions = 5000;

    private readonly TemporaryFolder preferences = new();
    private readonly Random random = new(20240817);
    private AppDriver driver;

    public MonkeyTests() => driver = Start();

    public void Dispose()
    {
        driver.Dispose();
        preferences.Dispose();
    }

    [Fact]
    public void The_program_still_answers_after_thousands_of_senseless_actions()
    {
        using var bitmap = new SKBitmap(134, 75);
        using var canvas = new SKCanvas(bitmap);
        for (var i = 0; i < Actions; i++)
        {
            Act();
            driver.Tick(random.Next(30));
            driver.World.Draw(canvas, SKMatrix.CreateScale(0.1f, 0.1f));
            if (!driver.World.IsClosed)
                continue;
            driver.Dispose();
            driver = Start();
        }

        Assert.True(CanOpenTopic());
    }

    private AppDriver Start() => new(preferences.Path);

    private void Act()
    {
        var point = new Vector2(random.Next((int)Stage.Width), random.Next((int)Stage.Height));
        var pointer = driver.World.Pointer;
        switch (random.Next(20))
        {
            case 0:
                driver.Escape();
                break;
            case 1 or 2:
                pointer.Wheel(point, (0, random.Next(-5, 6)));
                break;
            case 3:
                pointer.Press(point);
                pointer.Move((random.Next((int)Stage.Width), random.Next((int)Stage.Height)));
                driver.Tick(random.Next(5));
                pointer.Release((random.Next((int)Stage.Width), random.Next((int)Stage.Height)));
                break;
            case < 10:
                driver.Click(point);
                break;
            default:
                ClickAnyButton();
                break;
        }
    }

    // Aimed clicks get further than blind ones.
    private void ClickAnyButton()
    {
        var buttons = driver.World.Root.FindAll<Button>().Where(static button => button.IsClickable && button.Name != "Quit").ToList();
        driver.Click(AppDriver.MiddleOf(buttons[random.Next(buttons.Count)]));
    }

    /// <summary>Closes what is open until a card can be clicked.</summary>
    private bool CanOpenTopic()
    {
        driver.Settle();
        driver.GoHome();
        for (var left = 10; left > 0 && !driver.World.IsClosed; left--)
        {
            driver.World.Pointer.Wheel((10, 400), (0, 100));
            driver.Settle();
            if (driver.TryFind("hs_array") is not null)
            {
                driver.PressAndSettle("hs_array");
                if (GameController.Instance.LastUiState == UiEventType.Ready)
                    return true;
            }
            driver.Escape();
            driver.Settle();
        }
        return false;
    }
}
