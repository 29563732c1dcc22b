using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Animations.Screens.Common.Internals.Animations.Crown;
using Client.Layouts.Screens.Common.Crown;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.UI.bgm.Overrides;

namespace Client.Screens.Common;

/// <summary>One crown of the crest. It can fly onto the avatar's head and fill up there, but nothing makes it do so at present.</summary>
public sealed class CrownXP(Scope scope) : Physical(scope)
{
    private static readonly Animation[] FillAnimations = [CrownAnimations.Crown2Fill1, CrownAnimations.Crown2Fill2, CrownAnimations.Crown2Fill3];
    private static readonly Sounds[] FillSounds = [Sounds.LevelUp_OneCrown, Sounds.LevelUp_TwoCrown, Sounds.LevelUp_ThreeCrown];

    private FMODEvent[] _fillSounds = [];
    private FMODEvent _flySound = null!;
    private CrownLayout _layout = null!;
    private SceneObject _slot = null!;
    private Transform _globalParent = null!;
    private float _fillFrom;
    private float _fillTo;
    private int _effectSize;
    private bool _followsAvatar;

    public override object PrefabKey => Assets.Screens.Common.Crown;

    public override bool CanvasObject => true;

    public override bool CanvasMainContainer => false;

    private static Vector3 AboveAvatar => new(GameCanvas.WorldToCanvas(GameWorldRuntime.Player.AboveHeadPosition), 0);

    /// <summary>Sets the fill levels between which <see cref="Fill"/> moves, from 0 to 1.</summary>
    /// <param name="effectSize">The strength of the fill effect, from 1 to 3.</param>
    public void SetFill(float from, float to, int effectSize)
    {
        _fillFrom = Math.Clamp(from, 0, 1);
        _fillTo = Math.Clamp(to, 0, 1);
        _effectSize = effectSize;
    }

    public void SetToLayout(SceneObject slot)
    {
        _slot = slot;
        Transform.SetParent(slot.Transform.Parent, keepWorld: false);
        LocalPosition = Vector3.Zero;
        LocalRotation = Quaternion.Identity;
    }

    /// <summary>Flies to the avatar's head.</summary>
    public Transient Enter()
    {
        Transform.SetParent(_globalParent);
        var start = LocalPosition;
        var flight = AnimateFor(
            Play(CrownAnimations.Crown2Enter), progress => LocalPosition = Vector3.Lerp(start, AboveAvatar, progress));
        flight.Deleted += _ => _followsAvatar = true;
        _flySound.Play();
        return flight;
    }

    /// <summary>Shows the new fill level. Returns the animation, or null if there is none.</summary>
    public Transient? Fill(bool animated)
    {
        if (!animated)
        {
            _layout.FillImage.FillAmount = _fillTo;
            return null;
        }

        var size = Math.Clamp(_effectSize, 1, FillAnimations.Length) - 1;
        _fillSounds[size].Play();
        return AnimateFor(Play(FillAnimations[size]), progress => _layout.FillImage.FillAmount = float.Lerp(_fillFrom, _fillTo, progress));
    }

    /// <summary>Flies back to the crest.</summary>
    public Transient Exit()
    {
        _followsAvatar = false;
        var start = Position;
        var flight = AnimateFor(Play(CrownAnimations.Crown2Exit), progress => Position = Vector3.Lerp(start, _slot.Transform.Position, progress));
        flight.Elapsed += () => SetToLayout(_slot);
        _flySound.Play();
        return flight;
    }

    protected override IEnumerator LoadInternal()
    {
        _fillSounds = [.. FillSounds.Select(key => new FMODEvent(key, Scope, fadeOutOnStop: true))];
        _flySound = new FMODEvent(Sounds.LevelUp_CrownWhoosh, Scope, fadeOutOnStop: true);
        foreach (var sound in _fillSounds.Append(_flySound))
            yield return sound.Loading;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _globalParent = Transform.Parent!;
        _layout = new CrownLayout(SceneObject);
        _layout.FillImage.FillAmount = _fillFrom;
    }

    protected override void Step()
    {
        base.Step();
        if (_followsAvatar && SceneObject.Exists())
            LocalPosition = AboveAvatar;
    }

    /// <summary>Plays an animation and returns its length in seconds.</summary>
    private float Play(Animation animation) => _layout.Animator.PlayTimed(animation) / 1000f;
}
