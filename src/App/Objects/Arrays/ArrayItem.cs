namespace Merovane.App;

/// <summary>An item that takes its value along when it changes places, and is known by its id wherever it stands.</summary>
public sealed class ArrayItem : BaseArrayItem
{
    private static readonly Color Unselected = Palette.Paper.Faded(0.25f);

    private readonly int id;
    private readonly Pivot? pivot;
    private int value;
    private bool isDefaultBackground = true;
    private Vector3 rest;
    private IItemMovingListener? movingListener;

    public ArrayItem(int id)
    {
        this.id = id;
        Name = $"Item {id}";
        SetValue(0);
    }

    /// <summary>The marker that the item carries, if it can be a pivot.</summary>
    public Pivot Pivot
    {
        init
        {
            pivot = value;
            Object.Add(value);
        }
    }

    public int GetId() => id;

    public int GetValue() => value;

    public void SetValue(int newValue)
    {
        value = newValue;
        Value.Text = AppUtils.NumberText(value);
    }

    /// <summary>Fades in the new value; the one that is there already stays as it is, hidden or not.</summary>
    public void SetValueWithAnimation(int newValue, Action done, float speed)
    {
        if (newValue == value)
        {
            done();
            return;
        }
        SetValue(newValue);
        Tweens.FadeTextMeshAtSpeed(Value, 0, 1, speed, done);
    }

    public void MakeTextTransparent() => Value.TextAlpha = 0;

    public void MakeTextOpaque() => Value.TextAlpha = 1;

    public bool IsTextTransparent() => Value.TextAlpha < 1;

    /// <summary>The look of an item in the part of the array that is being worked on.</summary>
    public void SetDefault(float speed, Action done) => ChangeBackground(true, speed, done);

    /// <summary>The look of an item outside that part.</summary>
    public void SetUnselected(float speed, Action done) => ChangeBackground(false, speed, done);

    public bool IsDefaultBackground() => isDefaultBackground;

    public void ShowPivot() => pivot?.Show();

    public void HidePivot() => pivot?.Hide();

    public bool IsPivotShown() => pivot is { IsPivotShown: true };

    public void SetListener(IItemMovingListener? listener) => movingListener = listener;

    /// <summary>Moves to the place of another item and tells the listener; an item that stands there already says nothing.</summary>
    public void MoveTo(float x, int currentIndex, int newIndex, float speed)
    {
        Motion.Stop(Object);
        if (MathF.Abs(WorldPosition.X - x) <= 0.001f)
            return;
        movingListener?.OnItemStartMoving(Name, currentIndex, newIndex);
        MoveTo(x, speed, () => movingListener?.OnItemStopMoving(Name, currentIndex, newIndex));
    }

    public void MoveTo(float x, float speed, Action? done) => Mover.PlayInRow(Object, rest.WithX(x), speed, done);

    public override string ToString() => $"(id = {id}, pos = {WorldPosition.X}, value = {value}) ";

    protected override void OnCreate() => rest = WorldPosition;

    private void ChangeBackground(bool isDefault, float speed, Action done)
    {
        if (isDefault == isDefaultBackground)
        {
            done();
            return;
        }
        isDefaultBackground = isDefault;
        Tweens.TintSpriteOverDuration(Background, isDefault ? Palette.Paper : Unselected, Fade.GetDuration(speed), done);
    }
}
