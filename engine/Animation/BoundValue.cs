using System.Numerics;

namespace GameEngine;

/// <summary>One property of a live object that clips write to.</summary>
internal abstract class BoundValue
{
    private Vector4 _written;
    private bool _isWritten;

    /// <summary>The value as it was before any clip touched it.</summary>
    public Vector4 Rest { get; private set; }

    public abstract bool Exists { get; }

    protected abstract Vector4 Value { get; set; }

    /// <summary>Captures the current value as the rest value, unless a clip wrote it.</summary>
    public void CaptureRest()
    {
        var value = Value;
        if (!_isWritten || value != _written)
            Rest = value;
        _isWritten = false;
    }

    public void Write(Vector4 value)
    {
        Value = value;
        _written = Value;
        _isWritten = true;
    }

    public void Restore() => Write(Rest);
}
