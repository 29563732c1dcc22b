namespace Client.TeacherPlatform;

/// <summary>Fills an object from its document. This must wait until the other objects exist, because the document may refer to them.</summary>
public interface IDelayedInitializer
{
    void Initialize();
}
