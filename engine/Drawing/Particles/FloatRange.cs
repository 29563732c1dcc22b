namespace GameEngine;

/// <summary>A range from which each particle picks a random value.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public FloatRange(float constant) : this(constant, constant)
    {
    }

    public static implicit operator FloatRange(float constant) => new(constant);

    /// <summary>Returns the value at a fraction of the range.</summary>
    public float At(float fraction) => Min + (Max - Min) * fraction;
}
