using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.Assets.Common;
using Client.NPCs;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using Moves = Client.Animations.World.Physicals.Actors.Mole.MoleController.MoleControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the mole, who stays underground until the player comes near.</summary>
public sealed class MolePopupAround : PlayerApproachToInteract
{
    private static readonly Quaternion DustRotation = Rotations.FromEuler(270, 0, 0);

    private bool _moleIsUnderTheGround;

    public MolePopupAround(Area areaScope, NPC npc) : base(areaScope, npc)
    {
        // Created with the behaviour, so that they load once, with the area. The sweat particles are not shown at present.
        Effect.Initialize(areaScope, Effects.MoleDustCloud, Effects.SweatParticles);
        _ = new SpotFurniture(areaScope, Assets.World.Physicals.Actors_.Mole.Molehill, Actor.DefaultTransform);
    }

    public override ActorNames ActorName => ActorNames.Mole;

    protected override bool KeepFaceToPlayerWhileCallingAttention => false;

    protected override Animation AttentionAnimation => Moves.Attention;

    protected override Animation IdleAnimation => Moves.Idle;

    private bool IsPlayerAway => Radar is { Running: true, RangeLayer: 0 };

    public override void Start()
    {
        Actor.ActorController.SetAsStatic();
        base.Start();
    }

    /// <summary>Does nothing: the mole calls for attention only once it has popped up.</summary>
    public override void StartMakingAttention()
    {
    }

    /// <summary>Plays an effect at the mole's prop bone.</summary>
    public Effect SpawnEffect(object key)
    {
        var effect = Effect.Spawn(AreaScope, key, Actor, deleteWhenFinished: true);
        effect.SetParent(Actor);
        effect.Position = Actor.PropBone.Position;
        effect.Rotation = Quaternion.Identity;
        return effect;
    }

    public void SpawnDustParticles()
    {
        var dust = SpawnEffect(Effects.MoleDustCloud);
        dust.LocalRotation = DustRotation;
        dust.LocalPosition = Vector3.Zero;
    }

    protected override IEnumerator RunInternal()
    {
        while (!Actor.IsDeleted)
        {
            yield return null;
            if (YesNoPrompt.Current != null || Radar == null)
                continue;
            if (IsPlayerAway)
            {
                if (Actor.IsActive)
                    yield return MoleDuckAway();
                _moleIsUnderTheGround = true;
            }
            else if (Actor.IsActive && Actor.ActorController.Animator.Shows(Moves.GroundIdle))
            {
                _moleIsUnderTheGround = false;
            }
            else if (_moleIsUnderTheGround)
            {
                yield return MolePopUp();
                _moleIsUnderTheGround = false;
                CallForAttention();
            }
        }
    }

    private IEnumerator MoleDuckAway()
    {
        yield return Actor.NewAnimation(Moves.GroundDisappear, CrossfadeDuration);

        // A tap while he disappears suspends the radar and starts a dialogue, for which he must stay visible.
        if (Radar is not { Running: true })
            yield break;
        yield return Actor.NewAnimation(Moves.GroundHiddenDisappear, CrossfadeDuration);
        if (Radar is { Running: true })
            Actor.SetActive(false);
    }

    private IEnumerator MolePopUp()
    {
        if (Actor.IsActive)
            yield break;
        Actor.SetActive(true);
        Play(Moves.GroundHiddenAppear);
        SpawnDustParticles();
        yield return Actor.NewAnimation(Moves.GroundAppear);
    }

    private void CallForAttention()
    {
        // After a tap, the radar is suspended and the dialogue controls his animations.
        if (YesNoPrompt.Current == null && Radar is { Running: true } && YesNoPrompt.HasActivity(Npc))
            base.StartMakingAttention();
    }
}
