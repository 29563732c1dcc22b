using Velmont.Curriculum.Data;

namespace Client.Activities;

/// <summary>The phonics level that an activity teaches.</summary>
public sealed class PhonicsLevelActivityData : ActivityData
{
    public PhonicsLevelActivityData(WrenfoldPhonicsLevel level)
    {
        PhonicsLevel = level;
        DisplayName = level.ToString();
    }

    /// <summary>Stands for "no level chosen". A new instance with level A is a choice.</summary>
    public static PhonicsLevelActivityData DefaultPhonicsLevel { get; } = new(WrenfoldPhonicsLevel.A);

    public WrenfoldPhonicsLevel PhonicsLevel { get; }
}
