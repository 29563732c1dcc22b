using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the avatar's appearance in the account.</summary>
public sealed class AvatarData : IAvatarData
{
    private const string Url = "Avatars";

    private static readonly RecordMerger<Avatar> Merger = new(static _ => "");

    /// <summary>The account's outfits that this version's catalogue lacks. They are saved again, unless the child has chosen something else.</summary>
    private readonly Dictionary<OutfitSlot, string> _unknownOutfits = [];

    private readonly WorldService _service;
    private readonly Outbox _outbox;
    private bool _hasLoadedAccount;

    internal AvatarData(WorldService service, Outbox outbox)
    {
        _service = service;
        _outbox = outbox;
    }

    public StudentData StudentData { get; private set; } = new();

    public void Initialise(Avatar? avatar)
    {
        _hasLoadedAccount = _service.Account != null;
        _unknownOutfits.Clear();
        if (avatar != null)
        {
            StudentData = StudentData.GetFromAvatar(avatar);
            FindUnknownOutfits(avatar);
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
        if (!_hasLoadedAccount)
            return;
        ForgetReplacedOutfits(data);
        var reply = _outbox.Post<Avatar>(Url, ToRecord(data), key: "");
        reply.Deleted += _ =>
        {
            if (reply.Succeeded(out var avatar) && _service.Account is { } account)
                account.Avatar = avatar;
        };
    }

    public void UpdateImage(byte[] bytes)
    {
        // If the account did not load, this must not overwrite the saved portrait either.
        if (_hasLoadedAccount)
            _outbox.PostFile(Url + "/image", bytes);
    }

    /// <summary>Shares the avatar, which is a part of the player's account record, with other programs.</summary>
    /// <param name="outbox">The signed-in user's outbox.</param>
    /// <param name="request">Sends the request that reads the account record.</param>
    /// <param name="loaded">Receives the avatar with the unsent changes of earlier sessions.</param>
    internal static SharedRecords<Avatar> Share(Outbox outbox, Func<Task<APIResultModel<WorldUser>>> request, Action<Avatar> loaded)
    {
        return new SharedRecords<Avatar>(outbox, Url, Merger, RequestAvatar, avatars => loaded(avatars[^1]));

        async Task<APIResultModel<List<Avatar>>> RequestAvatar()
        {
            // The main thread may be waiting for this reply, so it must not be needed.
            var reply = await request().ConfigureAwait(false);
            return new APIResultModel<List<Avatar>> { Result = reply.Result == null ? null : RecordsOf(reply.Result), Error = reply.Error };
        }
    }

    /// <summary>Returns the avatar of an account record, if there is one, in the form in which it is posted.</summary>
    internal static List<Avatar> RecordsOf(WorldUser account)
    {
        if (account.Avatar == null)
            return [];
        // Only the backend names the owner.
        account.Avatar.AccountId = default;
        return [account.Avatar];
    }

    public override string ToString() => $"{StudentData.Name}, {StudentData.Gender}, {StudentData.GenderDidSelect}";

    private void FindUnknownOutfits(Avatar avatar)
    {
        (OutfitSlot Slot, string? Key)[] outfits =
        [
            (OutfitSlot.Hair, avatar.Hair), (OutfitSlot.Hat, avatar.Hat), (OutfitSlot.Top, avatar.Top),
            (OutfitSlot.Bottom, avatar.Bottom), (OutfitSlot.Shoes, avatar.Shoes), (OutfitSlot.Extras, avatar.Extras),
        ];
        foreach (var (slot, key) in outfits)
        {
            if (!string.IsNullOrEmpty(key) && OutfitData.GetDataByKey(key) == null)
                _unknownOutfits[slot] = key;
        }
    }

    private void ForgetReplacedOutfits(StudentData data)
    {
        foreach (var slot in _unknownOutfits.Keys.ToList())
        {
            // In place of an unknown outfit, the avatar wears the default, or no hat or accessory. Anything else was chosen by the child.
            var hasDefault = slot is not (OutfitSlot.Hat or OutfitSlot.Extras);
            var worn = data.GetOutfit(slot);
            if (worn != null && !(hasDefault && worn.Equals(OutfitData.FindDefault(data.Gender, slot)?.Object)))
                _unknownOutfits.Remove(slot);
        }
    }

    private string? KeyOf(StudentData data, OutfitSlot slot) =>
        _unknownOutfits.GetValueOrDefault(slot) ?? OutfitData.GetDataByOutfitObject(data.GetOutfit(slot))?.OutfitKey;

    private Avatar ToRecord(StudentData data) => new()
    {
        Fullname = _service.Account?.FullName,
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
