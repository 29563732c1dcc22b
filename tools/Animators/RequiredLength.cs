namespace WrenfoldTools.Animators;

/// <summary>The length that the program expects of an animator state.</summary>
public readonly record struct RequiredLength(LengthRule Rule, float Seconds)
{
    /// <summary>The one of two requirements that counts for a state with both: an exact length, or else the longer one.</summary>
    public RequiredLength Or(RequiredLength other)
    {
        if (Rule == LengthRule.Exact)
            return this;
        return other.Rule == LengthRule.Exact || other.Seconds > Seconds ? other : this;
    }
}
