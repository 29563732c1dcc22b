using System.Collections;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>Greets a new child in the world. It has nothing to tell yet and only leads into the hub.</summary>
public sealed class IntroSequence : Screen
{
    public override bool ManagerCheck => false;

    public Coroutine Setup() => NewCoroutine(EnterHub);

    public Transient Run() => NewCoroutine(End);

    protected override void CreatePhysicals()
    {
    }

    private static IEnumerator EnterHub()
    {
        yield return AreaManager.EnterArea(AreaNames.World, WorldAreaData.Intro.PlayerStartingPosition, TransitionType.None);
    }

    private IEnumerator End()
    {
        yield return null;
        ScreenManager.Back(this);
    }
}
