namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>A class's preferred lesson length. Not used at present.</summary>
public enum PreferedDurationGroup
{
    Duration1 = 0,
    Duration2 = 1,
    Duration3 = 2,
    Duration4 = 3,
    Duration5 = 4,
}
