namespace GameEngine;

/// <summary>A value that each particle draws between two bounds.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public FloatRange(float constant) : this(constant, constant)
    {
    }

    public static implicit operator FloatRange(float constant) => new(constant);

    public float At(float share) => Min + (Max - Min) * share;
}
