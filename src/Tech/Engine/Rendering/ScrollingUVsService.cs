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
    private float _uMod;
    private float _vMod;

    /// <param name="speed">The speed, in texture lengths per tenth of a second.</param>
    public ScrollingUVsService(Material material, float speed, bool horizontal, bool vertical)
    {
        _material = material;
        _speed = speed;
        _doHorizontalScroll = horizontal;
        _doVerticalScroll = vertical;
        Reset();
    }

    public void SetSpeed(float speed) => _speed = speed;

    public void DoHoriontalScroll(bool scroll) => _doHorizontalScroll = scroll;

    public void DoVerticalSCroll(bool scroll) => _doVerticalScroll = scroll;

    public override void Suspend()
    {
        base.Suspend();
        Reset();
    }

    protected override void Step()
    {
        base.Step();
        var way = DeltaTimeMS / 100 * _speed;
        if (_doHorizontalScroll)
            _uMod = Moved(_uMod, way);
        if (_doVerticalScroll)
            _vMod = Moved(_vMod, way);
        Write();
    }

    private static float Moved(float place, float way) => MathF.Abs(place - way) > 1 ? 0 : place - way;

    private void Reset()
    {
        _uMod = _vMod = 0;
        Write();
    }

    private void Write()
    {
        _material.SetFloat("_UMod", _uMod);
        _material.SetFloat("_VMod", _vMod);
    }
}
