using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.GameData.Common;

/// <summary>Data about the real children in the player's or the teacher's class.</summary>
public static class ClassMatesData
{
    /// <summary>The avatar of one classmate.</summary>
    public sealed class ClassMateData(Avatar avatar)
    {
        public Avatar Avatar { get; } = avatar;

        public StudentData StudentData { get; } = StudentData.GetFromAvatar(avatar);
    }
}
