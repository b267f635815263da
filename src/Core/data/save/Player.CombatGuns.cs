using Engine;
using vettle.data;

namespace vettle;

/// <summary>The machine guns, which are improved one after the other.</summary>
public sealed partial class Player
{
    /// <summary>Place of the gun that is being improved, counted from 1.</summary>
    public int GetMaxOrderId => _info.UpgradeOrderId;
    public WeaponState GetWeaponState => _info.CSWeaponState;
    public void SetWeaponState(WeaponState state) { _info.CSWeaponState = state; SaveInfo(); }

    /// <summary>The gun for the next night: his own in use, or the one that is lent to who has none.</summary>
    public int CombatGun
    {
        get
        {
            int gun = GetWeaponInUseCS;
            if (gun <= 0) return Arsenal.PepperMill;
            if (Tables.Weapon.Exists(w => w.id == gun)) return gun;
            Log.Once($"The save has a gun {gun} that doesn't exist.");
            return Arsenal.PepperMill;
        }
    }

    /// <summary>All machine guns in their order.</summary>
    public List<WeaponDefine> GetWeaponList() =>
        [.. Tables.Weapon.Where(w => w.isCommon > 0 && w.weaponType == (int)Global.WeaponType.Machinegun).OrderBy(w => w.orderNum)];

    public int GetWeaponByOrderId(int orderId) => GetWeaponList().ElementAtOrDefault(orderId - 1)?.id ?? -1;
    public int UpgradeingWeapon() => GetWeaponByOrderId(_info.UpgradeOrderId);
    public bool IsUpgradeWeapon(int weaponId) => weaponId == UpgradeingWeapon();

    /// <summary>Goes on to another gun, whose four attributes begin anew.</summary>
    public void SetCurUpgradeWeapon(int orderId)
    {
        if (GetWeaponList().ElementAtOrDefault(orderId - 1) is not { } gun || gun.id == UpgradeingWeapon()) return;
        if (gun.properties.Count != 4) Log.Error("InitWeaponProperData:data exist error");
        (_info.FirstProperty, _info.SecondProperty) = (gun.properties.ElementAtOrDefault(0), gun.properties.ElementAtOrDefault(1));
        (_info.ThirdProperty, _info.FourthProperty) = (gun.properties.ElementAtOrDefault(2), gun.properties.ElementAtOrDefault(3));
        _info.UpgradeOrderId = orderId;
        SetWeaponState(WeaponState.Inactive);
    }

    /// <summary>
    /// Guns that have left the table let the others move up: he goes on with the one that he had come to, and with the next when it is gone itself.
    /// </summary>
    public void FindUpgradeWeapon()
    {
        var guns = GetWeaponList();
        int order = _info.UpgradeOrderId, place = guns.FindIndex(gun => gun.properties.Contains(_info.FirstProperty)) + 1;
        if (order <= 0 || order == place || guns.Count == 0) return;
        var state = place > 0 ? _info.CSWeaponState : order > guns.Count ? WeaponState.Own : WeaponState.Inactive;
        Storage.Together(() =>
        {
            _info.UpgradeOrderId = 0;
            SetCurUpgradeWeapon(place > 0 ? place : Math.Min(order, guns.Count));
            SetWeaponState(state);
        });
    }

    public int GetWeaponProperty(PropertyOrder order) => order switch
    {
        PropertyOrder.First => _info.FirstProperty,
        PropertyOrder.Second => _info.SecondProperty,
        PropertyOrder.Third => _info.ThirdProperty,
        PropertyOrder.Fourth => _info.FourthProperty,
        _ => -1,
    };
}
