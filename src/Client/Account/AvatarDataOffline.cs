using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Keeps a guest's avatar in memory until the program ends.</summary>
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

    // Keep a copy with the hat, which the constructor leaves out, and without the customizer: a guest's data outlives the world to which that belongs.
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
