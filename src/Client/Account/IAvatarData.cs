using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the appearance of the player's avatar.</summary>
public interface IAvatarData
{
    StudentData StudentData { get; }

    /// <summary>Loads the appearance from the account's avatar, or uses the default if there is none.</summary>
    void Initialise(Avatar? avatar);

    void Save(StudentData data);

    /// <param name="bytes">An encoded image.</param>
    void UpdateImage(byte[] bytes);
}
