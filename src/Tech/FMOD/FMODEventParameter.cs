namespace Tech.FMOD;

/// <summary>A parameter that controls a sound event. Its range and its default value are not used at present.</summary>
public sealed class FMODEventParameter(string key, float minimumValue, float maximumValue, float defaultValue)
{
    /// <summary>The exact name, as the sound engine knows it.</summary>
    public string Key { get; } = key;

    public float MinimumValue { get; } = minimumValue;

    public float MaximumValue { get; } = maximumValue;

    public float DefaultValue { get; } = defaultValue;
}
