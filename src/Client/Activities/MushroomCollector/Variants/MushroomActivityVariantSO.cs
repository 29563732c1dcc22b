/*
 * Stores the same set of choices as MushroomActivityVariant, but as typed, settable asset
 * references instead of keys. An instance starts empty or as a copy of another.
 */
using GameEngine;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The templates and textures of the mushroom game in one area. Not used at present: <see cref="MushroomActivityVariant"/> names them.</summary>
public sealed class MushroomActivityVariantSO : AuthoredAsset
{
    /// <summary>
    /// Has to be written out, because the copy constructor below stops the language from adding a
    /// parameterless one.
    /// </summary>
    public MushroomActivityVariantSO()
    {
    }

    /// <summary>
    /// Copies all 29 properties declared here one by one. Only references are copied: both
    /// instances then share the same HUD template, for example, but assigning a new HUD to one
    /// leaves the other unchanged. Nulls are copied as nulls, while a null argument throws. A new
    /// property must be added here too, or copies will lack it.
    /// </summary>
    public MushroomActivityVariantSO(MushroomActivityVariantSO other)
    {
        NPCOutfitTexture = other.NPCOutfitTexture;
        NPCStartActivityDialogue = other.NPCStartActivityDialogue;
        HUD = other.HUD;
        CollectedMushroomTexture = other.CollectedMushroomTexture;
        CollectedGoldMushroomTexture = other.CollectedGoldMushroomTexture;
        QuestionSignNormal = other.QuestionSignNormal;
        QuestionSignSquare = other.QuestionSignSquare;
        QuestionSignWide = other.QuestionSignWide;
        AnswerSignNormal = other.AnswerSignNormal;
        AnswerSignSquare = other.AnswerSignSquare;
        AnswerSignWide = other.AnswerSignWide;
        MushroomGeneric = other.MushroomGeneric;
        MushroomBoost = other.MushroomBoost;
        MushroomBomb = other.MushroomBomb;
        MushroomIce = other.MushroomIce;
        MushroomMagnet = other.MushroomMagnet;
        Bomb = other.Bomb;
        Ice = other.Ice;
        Gate = other.Gate;
        Megaphone = other.Megaphone;
        CinematicPull = other.CinematicPull;
        KickstartPowerupEffect = other.KickstartPowerupEffect;
        BoostPowerupEffect = other.BoostPowerupEffect;
        MagnetPowerupEffect = other.MagnetPowerupEffect;
        BombEffect = other.BombEffect;
        UpdraftEffect = other.UpdraftEffect;
        ShockwaveEffect = other.ShockwaveEffect;
        StunnedEffect = other.StunnedEffect;
        WowItemAnimations = other.WowItemAnimations;
    }

    /// <summary>
    /// Like the other properties, null until it is assigned, so a reader has to allow for a missing
    /// asset.
    /// </summary>
    public Texture? NPCOutfitTexture { get; set; }

    /// <summary>
    /// Sound only: the variant's member of this name is a DialogueSequence, which also carries the
    /// spoken text.
    /// </summary>
    public AudioClip? NPCStartActivityDialogue { get; set; }

    public ObjectTemplate? HUD { get; set; }

    public Texture? CollectedMushroomTexture { get; set; }

    public Texture? CollectedGoldMushroomTexture { get; set; }

    public ObjectTemplate? QuestionSignNormal { get; set; }

    public ObjectTemplate? QuestionSignSquare { get; set; }

    public ObjectTemplate? QuestionSignWide { get; set; }

    public ObjectTemplate? AnswerSignNormal { get; set; }

    public ObjectTemplate? AnswerSignSquare { get; set; }

    public ObjectTemplate? AnswerSignWide { get; set; }

    public ObjectTemplate? MushroomGeneric { get; set; }

    public ObjectTemplate? MushroomBoost { get; set; }

    public ObjectTemplate? MushroomBomb { get; set; }

    public ObjectTemplate? MushroomIce { get; set; }

    public ObjectTemplate? MushroomMagnet { get; set; }

    public ObjectTemplate? Bomb { get; set; }

    /// <summary>
    /// Held as an ObjectTemplate like the physical things, although the variant takes this key from
    /// the particle group, as it does for the effects below.
    /// </summary>
    public ObjectTemplate? Ice { get; set; }

    public ObjectTemplate? Gate { get; set; }

    public ObjectTemplate? Megaphone { get; set; }

    public ObjectTemplate? CinematicPull { get; set; }

    public ObjectTemplate? KickstartPowerupEffect { get; set; }

    public ObjectTemplate? BoostPowerupEffect { get; set; }

    public ObjectTemplate? MagnetPowerupEffect { get; set; }

    public ObjectTemplate? BombEffect { get; set; }

    public ObjectTemplate? UpdraftEffect { get; set; }

    public ObjectTemplate? ShockwaveEffect { get; set; }

    public ObjectTemplate? StunnedEffect { get; set; }

    public ObjectTemplate? WowItemAnimations { get; set; }
}
