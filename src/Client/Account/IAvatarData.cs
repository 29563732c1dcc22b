using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>The child's own look in the world.</summary>
public interface IAvatarData
{
    StudentData StudentData { get; }

    /// <summary>Takes the look from the account; without one the child begins with the default look.</summary>
    void Initialise(Avatar? avatar);

    void Save(StudentData data);

    /// <param name="bytes">An encoded picture.</param>
    void UpdateImage(byte[] bytes);
}
