namespace Tech.General;

/// <summary>Two related values, both writable.</summary>
public sealed class Pair<TA, TB>(TA a, TB b)
{
    public TA A = a;
    public TB B = b;
}
