using System.Collections;
using Client.Animations.Activities.Songs.Common.Physicals.Curtains.CurtainController;
using Client.Areas;
using Client.Layouts.Activities.Songs.Common.Physicals.Curtains.Curtains;
using Tech.Engine;

namespace Client.Activities.Songs.Shows;

/// <summary>The moving stage curtains of a song show, which stand in for the music room's static ones.</summary>
public sealed class Curtains(Scope scope) : Physical(scope)
{
    private const float ClosingSeconds = 5;

    private CurtainsLayout _layout = null!;

    /// <summary>True from <see cref="Open"/> until five seconds after <see cref="Close"/>.</summary>
    public bool IsOpen { get; private set; }

    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.Curtains.Curtains;

    public void Open()
    {
        IsOpen = true;
        AnimationUtility.Play(_layout.Animator, CurtainControllerAnimations.CurtainsOpen);
    }

    /// <param name="key">The animation event that asks for it; ignored.</param>
    public void Close(string? key = null)
    {
        AnimationUtility.Play(_layout.Animator, CurtainControllerAnimations.CurtainsClose);
        NewScheduleOncef(ClosingSeconds, () => IsOpen = false);
    }

    /// <summary>Closes the curtains and waits for their animation, without changing <see cref="IsOpen"/>.</summary>
    /// <remarks>Only the default ending of shows calls it, which no show uses at present.</remarks>
    public IEnumerator YieldClose()
    {
        yield return _layout.Animator.PlayTimed(CurtainControllerAnimations.CurtainsClose);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CurtainsLayout(SceneObject);
        MusicRoom.ShowStaticCurtains(false);
    }

    protected override void Destroy()
    {
        MusicRoom.ShowStaticCurtains(true);
        base.Destroy();
    }
}
