using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Keeps a guest's avatar in memory, until the guest signs in or the program ends.</summary>
public sealed class AvatarDataOffline : IAvatarData
{
    /// <summary>Creates an avatar called "Guest". The program runs <see cref="Initialise"/> next, which also resets the name.</summary>
    public AvatarDataOffline()
    {
        StudentData = Default();
        StudentData.Name = "Guest";
    }

    public StudentData StudentData { get; private set; }

    public void Initialise(Avatar? avatar) => StudentData = Default();

    // The copy constructor leaves out the hat. The customizer belongs to the world, which a guest's data outlives.
    public void Save(StudentData data) => StudentData = new StudentData(data) { Hat = data.Hat, StudentCustomizer = null };

    public void UpdateImage(byte[] bytes)
    {
    }

    private static StudentData Default()
    {
        var data = new StudentData();
        data.DefaultLooks();
        data.DefaultOutfits();
        return data;
    }
}
