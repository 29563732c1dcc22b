using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the avatar's appearance in the account.</summary>
public sealed class AvatarData(WorldService service) : IAvatarData
{
    private bool _isKnown;

    public StudentData StudentData { get; private set; } = new();

    public void Initialise(Avatar? avatar)
    {
        _isKnown = service.Account != null;
        if (avatar != null)
        {
            StudentData = StudentData.GetFromAvatar(avatar);
            return;
        }

        StudentData = new StudentData();
        StudentData.DefaultLooks();
        StudentData.DefaultOutfits();
    }

    public void Save(StudentData data)
    {
        StudentData = data;
        // If the account did not load, this avatar started from the default and must not overwrite the saved one.
        if (!_isKnown)
            return;
        var reply = service.HttpClient.Post<Avatar>("Avatars", ToRecord(data)).AsFuture();
        reply.Deleted += _ =>
        {
            if (reply.Succeeded(out var avatar) && service.Account is { } account)
                account.Avatar = avatar;
        };
    }

    public void UpdateImage(byte[] bytes)
    {
        // The same holds for the portrait.
        if (_isKnown)
            service.HttpClient.PostFile<object>("Avatars/image", bytes).AsFuture();
    }

    public override string ToString() => $"{StudentData.Name}, {StudentData.Gender}, {StudentData.GenderDidSelect}";

    private static string? KeyOf(StudentData data, OutfitSlot slot) => OutfitData.GetDataByOutfitObject(data.GetOutfit(slot))?.OutfitKey;

    private Avatar ToRecord(StudentData data) => new()
    {
        Fullname = service.Account?.FullName,
        Name = data.Name,
        SelectedGender = data.GenderDidSelect,
        Gender = data.Gender,
        SkinValue = data.SkinValue,
        EyeValue = data.EyeValue,
        HairColor = data.HairColor,
        Hair = KeyOf(data, OutfitSlot.Hair),
        Hat = KeyOf(data, OutfitSlot.Hat),
        Top = KeyOf(data, OutfitSlot.Top),
        Bottom = KeyOf(data, OutfitSlot.Bottom),
        Shoes = KeyOf(data, OutfitSlot.Shoes),
        Extras = KeyOf(data, OutfitSlot.Extras),
    };
}
