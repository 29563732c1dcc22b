namespace GameEngine;

/// <summary>A range from which each particle picks a random value.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public FloatRange(float constant) : this(constant, constant)
    {
    }

    public static implicit operator FloatRange(float constant) => new(constant);

    public float At(float fraction) => Min + (Max - Min) * fraction;
}
