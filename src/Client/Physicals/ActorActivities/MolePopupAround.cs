using System.Collections;
using Client.Areas;
using Client.Assets.Common;
using Client.NPCs;
using Client.Screens.Common;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Mole.MoleController.MoleControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The mole stays underground until the child comes near.</summary>
public sealed class MolePopupAround : PlayerApproachToInteract
{
    public MolePopupAround(Area areaScope, NPC npc) : base(areaScope, npc)
    {
        Effect.Initialize(areaScope, Effects.MoleDustCloud);
        _ = new SpotFurniture(areaScope, Assets.World.Physicals.Actors_.Mole.Molehill, Actor.DefaultTransform);
    }

    public override ActorNames ActorName => ActorNames.Mole;

    protected override bool KeepFaceToPlayerWhileCallingAttention => false;

    protected override Animation AttentionAnimation => Moves.Attention;

    protected override Animation IdleAnimation => Moves.Idle;

    public override void Start()
    {
        Actor.ActorController.SetAsStatic();
        base.Start();
    }

    protected override IEnumerator RunInternal()
    {
        while (!Actor.IsDeleted)
        {
            yield return null;
            if (YesNoPrompt.Current != null || Radar is not { Running: true })
                continue;
            if (Radar.RangeLayer == 0 && Actor.IsActive)
                yield return MoleDuckAway();
            else if (Radar.RangeLayer > 0 && !Actor.IsActive)
                yield return MolePopUp();
        }
    }

    private IEnumerator MoleDuckAway()
    {
        yield return Actor.NewAnimation(Moves.GroundDisappear, CrossfadeDuration);
        yield return Actor.NewAnimation(Moves.GroundHiddenDisappear, CrossfadeDuration);
        // He may have been tapped on his way down.
        if (Radar is { Running: true })
            Actor.SetActive(false);
    }

    private IEnumerator MolePopUp()
    {
        Actor.SetActive(true);
        Effect.Spawn(AreaScope, Effects.MoleDustCloud, Actor, deleteWhenFinished: true);
        yield return Actor.NewAnimation(Moves.GroundAppear);
        if (YesNoPrompt.Current == null && Radar is { Running: true } && YesNoPrompt.HasActivity(Npc))
            StartMakingAttention();
    }
}
