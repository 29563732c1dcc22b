using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.GameData.Common;

/// <summary>What is known of the children in the same class.</summary>
public static class ClassMatesData
{
    /// <summary>The avatar of one classmate.</summary>
    public sealed class ClassMateData(Avatar avatar)
    {
        public Avatar Avatar { get; } = avatar;

        public StudentData StudentData { get; } = StudentData.GetFromAvatar(avatar);
    }
}
