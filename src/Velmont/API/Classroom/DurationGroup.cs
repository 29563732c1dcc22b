namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>How long an activity takes.</summary>
public enum DurationGroup
{
    Duration1 = 0,
    Duration2 = 1,
    Duration3 = 2,
}
