using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>Greets a new child in the world. It has nothing to tell yet and ends at once.</summary>
public sealed class IntroSequence : Screen
{
    public override bool ManagerCheck => false;

    public Coroutine Setup() => NewCoroutine(Nothing);

    public Transient Run() => NewCoroutine(End);

    protected override void CreatePhysicals()
    {
    }

    private static IEnumerator Nothing()
    {
        yield break;
    }

    private IEnumerator End()
    {
        yield return null;
        ScreenManager.Back(this);
    }
}
