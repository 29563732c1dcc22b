namespace Client.TeacherPlatform;

/// <summary>Fills an object from its document.</summary>
public interface IDelayedInitializer
{
    void Initialize();
}
