using System;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>A coloured thing that can be sorted, with its picture and its recordings.</summary>
/// <remarks>Only the copies that <see cref="LoadInstance"/> makes can be shown and played.</remarks>
public sealed class ColourData : IEquatable<ColourData>
{
    private readonly Scope? _scope;

    /// <param name="col">The colour of the thing.</param>
    /// <param name="narratorElementKey">The clip that names the thing, or the thing's common picture, whose clip is then used.</param>
    /// <param name="elementKey">The key or the path of the picture to show. Null shows the common picture.</param>
    public ColourData(SortingColour col, object narratorElementKey, object? elementKey = null)
        : this(col, narratorElementKey, elementKey, scope: null)
    {
    }

    private ColourData(SortingColour col, object narratorElementKey, object? elementKey, Scope? scope)
    {
        Colour = col;
        NarratorColourKey = GetNarratorColourKey(col);
        NarratorElementKey = narratorElementKey is Narrator ? narratorElementKey : LearningDataAssetRetriever.PictureToSound(narratorElementKey);
        elementKey ??= narratorElementKey as Pictures?;
        Assert.True(elementKey != null, "Did not provide the correct data in the constructor");
        ElementKey = elementKey;
        _scope = scope;
    }

    public SortingColour Colour { get; }

    public object NarratorColourKey { get; }

    public object NarratorElementKey { get; }

    public object ElementKey { get; }

    public bool IsLoaded { get; private set; }

    /// <summary>The picture; null until it has loaded.</summary>
    public Sprite? ElementSprite { get; private set; }

    /// <summary>The clip that names a colour.</summary>
    public static object GetNarratorColourKey(SortingColour col) => Enum.IsDefined(col)
        ? EnumUtil.Convert<Narrator>(col)
        : throw new InvalidOperationException($"Provided an incorrect value or the switch does not yet have a reference to the colour: {col}");

    /// <summary>Loads a copy whose assets belong to a scope.</summary>
    public Future<ColourData> LoadInstance(Scope scope)
    {
        var copy = new ColourData(Colour, NarratorElementKey, ElementKey, scope);
        Transient[] loads =
        [
            Asset.LoadAsync<AudioClip>(NarratorColourKey, scope),
            Asset.LoadAsync<AudioClip>(NarratorElementKey, scope),
            Asset.LoadAsync<Sprite>(ElementKey, scope, picture => copy.ElementSprite = picture),
        ];
        return scope.WhenAll(loads, () =>
        {
            copy.IsLoaded = true;
            return copy;
        });
    }

    /// <summary>Says the name of the colour.</summary>
    /// <returns>A transient that ends with the recording.</returns>
    public Transient PlayColourAudio() => Play(NarratorColourKey);

    /// <summary>Says the name of the thing.</summary>
    /// <returns>A transient that ends with the recording.</returns>
    public Transient PlayElementAudio() => Play(NarratorElementKey);

    public bool Equals(ColourData? other) => other != null && ToString() == other.ToString();

    public override bool Equals(object? obj) => Equals(obj as ColourData);

    public override int GetHashCode() => ToString().GetHashCode(StringComparison.Ordinal);

    public override string ToString() => $"{Colour}{NarratorColourKey}{NarratorElementKey}{ElementKey}";

    private Transient Play(object key)
    {
        Assert.True(_scope != null && IsLoaded, "Ensure that you try playing audio only from a loaded ColourData object");
        return FMODEvent.PlayOneShotWithAudioClip(_scope, _scope.Assets.Get<AudioClip>(key)!);
    }
}
