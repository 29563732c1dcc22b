/*
 * Scrolling works by lowering two stored offsets, one per axis, and writing them to the material's
 * _UMod and _VMod. Each Step turns the elapsed time and the speed into one distance, which it
 * applies to the enabled axes. Construction and Suspend both go through Reset, so scrolling starts
 * again from zero after a suspension.
 */
using System;
using GameEngine;
using Tech.Flow;

namespace Client;

/// <summary>Scrolls a material's texture while the service runs.</summary>
public sealed class ScrollingUVsService : Service
{
    private readonly Material _material;
    private float _speed;
    private bool _doHorizontalScroll;
    private bool _doVerticalScroll;
    private float _uOffset;
    private float _vOffset;

    /// <param name="speed">The speed, in texture lengths per tenth of a second.</param>
    public ScrollingUVsService(Material material, float speed, bool horizontal, bool vertical)
    {
        _material = material;
        _speed = speed;
        _doHorizontalScroll = horizontal;
        _doVerticalScroll = vertical;
        Reset();
    }

    /// <summary>Not used at present.</summary>
    public void SetSpeed(float speed) => _speed = speed;

    /// <summary>Not used at present.</summary>
    public void DoHoriontalScroll(bool scroll) => _doHorizontalScroll = scroll;

    /// <summary>Not used at present.</summary>
    public void DoVerticalSCroll(bool scroll) => _doVerticalScroll = scroll;

    public override void Suspend()
    {
        base.Suspend();
        Reset();
    }

    protected override void Step()
    {
        base.Step();
        // At speed 0.2, a step of 200 ms gives 2 * 0.2 = 0.4.
        var distance = DeltaTimeMS / 100 * _speed;
        if (_doHorizontalScroll)
            _uOffset = Scroll(_uOffset, distance);
        if (_doVerticalScroll)
            _vOffset = Scroll(_vOffset, distance);
        UpdateMaterial();
    }

    /// <summary>
    /// The offset runs from 0 towards -1, or towards 1 at a negative speed. A step past that limit
    /// restarts at exactly 0 and drops the excess: -0.9 less 0.4 gives 0, not -0.3.
    /// </summary>
    private static float Scroll(float offset, float distance) => MathF.Abs(offset - distance) > 1 ? 0 : offset - distance;

    private void Reset()
    {
        _uOffset = 0;
        _vOffset = 0;
        UpdateMaterial();
    }

    private void UpdateMaterial()
    {
        _material.SetFloat("_UMod", _uOffset);
        _material.SetFloat("_VMod", _vOffset);
    }
}
