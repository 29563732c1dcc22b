using Tech.Flow;

namespace Client.TeacherPlatform;

/// <summary>Where a class plays its lesson. No lesson can be played yet.</summary>
public static class PlayLessonsSection
{
    public static Transient? ActivityPlayerInstance => null;
}
