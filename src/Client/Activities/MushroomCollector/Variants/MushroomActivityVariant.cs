/*
 * Defines what an area must name for itself and what it may leave alone. Abstract members are the
 * themed keys, which each of the five subclasses supplies; virtual members have defaults that all
 * five currently keep, apart from the greeting, which the lawn replaces. The values are asset keys
 * and not loaded assets.
 */
using Client.Dialogue;
using Client.Entities.ActivityLauncher;
using Client.Stories;
using Lines = Client.Assets.Activities.VoiceOver.Squirrel;
using ParticleKeys = Client.Assets.Activities.MushroomCollector.Particles;
using Things = Client.Assets.Activities.MushroomCollector.Physicals;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The asset keys of the templates and textures with which the mushroom game is played in one area.</summary>
public abstract class MushroomActivityVariant : ActivityVariant
{
    /// <summary>
    /// The body runs on each read, so each read calls Says again.
    /// </summary>
    public override DialogueSequence NPCStartActivityDialogue => Says("Let's play!", Lines.LetsPlay);

    /// <summary>
    /// Abstract, as are the members down to WowItemAnimations, so a new area that forgets one does
    /// not compile.
    /// </summary>
    public abstract object HUD { get; }

    public abstract object CollectedMushroomTexture { get; }

    public abstract object CollectedGoldMushroomTexture { get; }

    public abstract object MushroomGeneric { get; }

    public abstract object MushroomBoost { get; }

    public abstract object MushroomBomb { get; }

    public abstract object MushroomIce { get; }

    public abstract object MushroomMagnet { get; }

    public abstract object Bomb { get; }

    public abstract object Megaphone { get; }

    public abstract object WowItemAnimations { get; }

    /// <summary>
    /// From here on a subclass that stays silent gets the shared key, and an override changes one
    /// area only.
    /// </summary>
    public virtual object QuestionSignNormal => Things.QuestionSignNormal;

    public virtual object QuestionSignSquare => Things.QuestionSignSquare;

    public virtual object QuestionSignWide => Things.QuestionSignWide;

    public virtual object AnswerSignNormal => Things.AnswerSignNormal;

    public virtual object AnswerSignSquare => Things.AnswerSignSquare;

    public virtual object AnswerSignWide => Things.AnswerSignWide;

    public virtual object Gate => Things.Gate;

    public virtual object CinematicPull => Things.CinematicPullMushroom;

    /// <summary>
    /// A particle key, while the MushroomIce pickup is a physical.
    /// </summary>
    public virtual object Ice => ParticleKeys.IceCube;

    public virtual object KickstartPowerupEffect => ParticleKeys.KickstartBoostEffect;

    public virtual object BoostPowerupEffect => ParticleKeys.MushroomBoostEffect;

    public virtual object MagnetPowerupEffect => ParticleKeys.MagnetPlayerParticleEffect;

    public virtual object BombEffect => ParticleKeys.AirBombExplosion;

    public virtual object UpdraftEffect => ParticleKeys.UpdraftEffect;

    public virtual object ShockwaveEffect => ParticleKeys.MushroomShockwave;

    public virtual object StunnedEffect => ParticleKeys.StunnedEffect;

    /// <summary>
    /// Fixes the two actors, so a variant gives only the words and the matching voice key.
    /// </summary>
    protected static DialogueSequence Says(string text, Lines voice) => DialogueSequence.OneLine(text, voice, ActorNames.Squirrel, ActorNames.Player);
}
