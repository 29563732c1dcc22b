using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Client.Animations;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Moves the lips of a child that is no actor. Its scope has to hold the shapes of mouths and their curves.</summary>
public sealed class StudentMouth(Scope scope)
{
    private readonly Dictionary<int, Material> _mouthMaterials = scope.Assets.GetGroup<Material, MouthShapes>().ToDictionary(
        static shape => int.Parse(shape.Key.ToString().AsSpan("Mouth".Length, 3), CultureInfo.InvariantCulture), static shape => shape.Value);

    private readonly AnimationCurvesAuthoredAsset _curves = scope.Assets.Get<AnimationCurvesAuthoredAsset>(Assets.World.Physicals.Actors_.Player.MouthCurves)!;
    private int _mouthFrame = -1;

    /// <param name="time">In seconds.</param>
    public void Update(AnimationClip? clip, float time, Renderer renderer) =>
        UpdateMouthFrame(clip != null && _curves.GetCurve(clip) is { } curve ? curve.At(time) : 0, renderer);

    public void Update(Animator animator, Renderer renderer)
    {
        if (!animator.SceneObject.ActiveInScene)
            return;
        var clip = animator.Clips() is [var first, ..] ? first : null;
        var state = animator.State();
        Update(clip, (clip?.Length ?? 0) * (state.Loops ? state.Time % 1 : state.Time), renderer);
    }

    public void UpdateMouthFrame(float curveValue, Renderer renderer)
    {
        var frame = (int)MathF.Abs(curveValue);
        if (frame == _mouthFrame)
            return;
        _mouthFrame = frame;
        if (_mouthMaterials.TryGetValue(frame, out var material))
            renderer.SharedMaterial = material;
        else
            Tech.General.Log.Error((object)("couldn't find mouth texture: " + frame));
    }
}
