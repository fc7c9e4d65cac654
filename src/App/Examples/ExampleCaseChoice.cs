namespace Merovane.App;

/// <summary>The example that the learner has chosen for a graph topic.</summary>
public sealed class ExampleCaseChoice(ExampleCase value) : HandedOverChoice<ExampleCase>(value)
{
    public static ExampleCase GetFor(ExamplePrefKey key) => Get(key.ToString(), ExampleCase.None);

    /// <summary>Remembers the choice and starts the topic anew with it.</summary>
    public static void ChooseExample(ExamplePrefKey key, ExampleCase choice)
    {
        if (key == ExamplePrefKey.Undefined)
            throw new ArgumentException("Undefined Example Pref Key");
        AppPrefs.SetChoice(key.ToString(), choice);
        GameController.Instance.SharedBetweenScenesNotDestroyableObject = new ExampleCaseChoice(choice);
        GameController.Instance.OnRandom();
    }
}
