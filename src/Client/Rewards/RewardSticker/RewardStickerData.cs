using System;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using static Client.StickerBook.StickerOptions;

namespace Client.Sequences.RewardSticker;

/// <summary>The progress of one sticker before and after an activity.</summary>
public sealed class RewardStickerData
{
    public string Name { get; set; } = "";

    public Texture? Texture { get; set; }

    public float InitialFill { get; set; }

    /// <summary>The progress within the level after the activity. It is lower than <see cref="InitialFill"/> only if the level has changed.</summary>
    public float TargetFill { get; set; }

    public StickerLevel InitalLevel { get; set; }

    public StickerLevel TargetLevel { get; set; }

    public Material? InitialLevelMaterial { get; set; }

    public Material? TargetLevelMaterial { get; set; }

    /// <summary>Starts to load both materials, which are available when the barrier has ended.</summary>
    public void LoadAssets(Scope scope, Barrier loaderBarrier, Dictionary<StickerLevel, object> stickerLevelMaterials)
    {
        Load(InitalLevel, material => InitialLevelMaterial = material);
        Load(TargetLevel, material => TargetLevelMaterial = material);

        void Load(StickerLevel level, Action<Material> keep) => loaderBarrier.Add(Asset.LoadAsync(stickerLevelMaterials[level], scope, keep));
    }

    public override string ToString() => $"{Name} ({Texture}) fill: {InitialFill}=>{TargetFill} level: {InitalLevel}=>{TargetLevel}";
}
