using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.SortIt.Scene.SortItScene;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Effects = Client.Assets.Activities.SortIt.Physicals.Effects;
using Materials = Client.Assets.Activities.SortIt.Materials;
using Sounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>Five children hold buckets of five colours, and twenty things wait to be given to them. The words that it starts with play no part.</summary>
public sealed class SortItActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<SortItScene>(activityData, activity)
{
    private const int SortableCount = 4;
    private const int Columns = 5;
    private const float Jitter = 1.8f;

    private readonly List<Sortable> _sortables = [];
    private readonly List<(ColourData Data, Future<Sprite> Picture, Bucket Bucket)> _things = [];
    private Sortable _sortableMaster = null!;
    private EndEffect _endEffect = null!;
    private AnswerSounds _sounds = null!;
    private Transient? _speaking;

    public IReadOnlyList<Sortable> Sortables => _sortables;

    private SortItSceneLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _sortableMaster = new Sortable(this);
        _endEffect = new EndEffect(this);
        _sounds = AnswerSounds.OfSorting(this);
        Effect.Initialize(this, Effects.SortableDissapear);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        Layout.ReplayButton.Clicked += ActivitySequence.Restart;
        (SceneObject Kid, SpriteRenderer Paint, Transform Head)[] kids =
        [
            (Layout.Kid1SceneObject, Layout.Bucket1SpriteRenderer, Layout.Kid1TopOfHead),
            (Layout.Kid2SceneObject, Layout.Bucket2SpriteRenderer, Layout.Kid2TopOfHead),
            (Layout.Kid3SceneObject, Layout.Bucket3SpriteRenderer, Layout.Kid3TopOfHead),
            (Layout.Kid4SceneObject, Layout.Bucket4SpriteRenderer, Layout.Kid4TopOfHead),
            (Layout.Kid5SceneObject, Layout.Bucket5SpriteRenderer, Layout.Kid5TopOfHead),
        ];
        foreach (var ((kid, paint, head), colour) in kids.Zip(ColourDataLoader.GetRandomSortingColours(kids.Length)))
            yield return LoadBucket(new Bucket(this, kid, paint, head, colour));
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        foreach (var (data, picture, bucket) in Rand.ToRandomizedOrder(_things))
            CreateSortable(data, picture.Value, bucket);
        while (_sortables.Exists(static thing => !thing.IsSorted))
            yield return null;

        yield return 2f;
        yield return Finale();
        if (!WrenfoldApp.IsWorld)
        {
            Layout.ReplayButton.SceneObject.Active = true;
            CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
            yield return NewTransient();
        }

        Completed = true;
        SetResult(1, 2);
        yield return 3000;
    }

    private IEnumerator LoadBucket(Bucket bucket)
    {
        bucket.Tapped += () => Speak(ColourData.GetNarratorColourKey(bucket.Colour));
        var paint = Asset.LoadAsync<Material>(EnumUtil.Convert<Materials>(bucket.Colour), this);
        foreach (var data in Rand.RandomItem(ColourDataLoader.GetColourData(bucket.Colour), SortableCount))
            _things.Add((data, Asset.LoadAsync<Sprite>(data.ElementKey, this), bucket));
        yield return NewBarrier([paint, .. _things.Select(static thing => thing.Picture)]);
        bucket.Paint.SharedMaterial = paint.Value;
    }

    private void CreateSortable(ColourData data, Sprite picture, Bucket bucket)
    {
        var thing = _sortableMaster.Copy();
        thing.SceneObjectName = $"{data.Colour} - {data.NarratorElementKey}";
        thing.SetData(picture, bucket, StartPosition(_sortables.Count));
        thing.SetSortingLayerTo(5);
        thing.SetScale(2);
        thing.Pressed += () => Speak(thing.IsSorted ? [data.NarratorElementKey] : [ColourData.GetNarratorColourKey(data.Colour), data.NarratorElementKey]);
        thing.Dropped += right => Judge(right, bucket);
        Flourish.Arrive(thing.SceneObject, 0.04f * _sortables.Count);
        _sortables.Add(thing);
    }

    /// <summary>Rows across the upper half of the screen, loose enough not to look like rows, and never one thing upon another.</summary>
    private Vector3 StartPosition(int place)
    {
        var (row, column) = Math.DivRem(place, Columns);
        var share = new Vector3(column / (Columns - 1f), row / (_things.Count / Columns - 1f), 0);
        var stray = new Vector3(Rand.NextFloat(-Jitter, Jitter) + row % 2 * Jitter, Rand.NextFloat(-Jitter, Jitter) / 4, 0);
        return ScreenSize * (new Vector3(-0.48f, -0.03f, 0) + share * new Vector3(0.9f, 1 / 2.3f, 0)) + stray;
    }

    private void Judge(bool isRight, Bucket bucket)
    {
        if (!isRight)
        {
            _sounds.PlayWrong();
            return;
        }

        _sounds.PlayRight();
        ActivityScene.Cheer.Sparkle(bucket.Paint.Transform.Position);
    }

    /// <summary>One voice at a time.</summary>
    private void Speak(params Enum[] words)
    {
        _speaking?.Delete();
        var speaking = _speaking = NewTransient();
        speaking.NewCoroutine(Say);

        IEnumerator Say()
        {
            foreach (var clip in Array.ConvertAll(words, word => Asset.LoadAsync<AudioClip>(word, this)))
            {
                yield return clip;
                yield return speaking.SetDependant(this.Say(clip.Value));
            }
        }
    }

    private IEnumerator Finale()
    {
        FMODEvent.PlayOneShot(this, Sounds.EndActivity);
        foreach (var thing in _sortables)
        {
            var effect = Effect.Spawn(this, Effects.SortableDissapear, thing.Position, deleteWhenFinished: true);
            Physical2D.ChangeAllLayersTo(effect.SceneObject, Physical2D.InteractLayer);
            thing.SetActive(false);
            yield return 0.05f;
        }

        ActivityScene.Cheer.ThrowConfetti();
        yield return _endEffect.Write(ColourDataLoader.GetRainbowText());
        yield return 0.5f;
    }
}
