using System.Numerics;

namespace GameEngine;

/// <summary>The base class of bindings between an <see cref="AnimatedValue"/> and a property of an existing object.</summary>
internal abstract class BoundValue
{
    private Vector4? _written;

    /// <summary>The value that the property has without animation.</summary>
    public Vector4 Rest { get; private set; }

    public abstract bool Exists { get; }

    protected abstract Vector4 Value { get; set; }

    /// <summary>Stores the current value as the rest value, unless it was written by an animation.</summary>
    public void CaptureRest()
    {
        var value = Value;
        if (value == _written)
            return;
        Rest = value;
        _written = null;
    }

    public void Write(Vector4 value)
    {
        Value = value;
        _written = Value;
    }

    public void Restore() => Write(Rest);
}
