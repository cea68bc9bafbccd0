/*
 * Turns two groups of buttons into sets of bits and back. MenuVoiceDialogFilter writes the stored
 * filter into Bits when it fills the dialog, and reads Bits when the player agrees. FilterBase
 * sets its bits through the group, so that the rule of the "all" button holds, while FilterButton
 * touches one button directly. The order of the authored buttons matters, since a button's place
 * decides its bit.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>The gallery's filter: a group of buttons for the years, and one for the kinds of lines.</summary>
public sealed class DialogMenuVoiceFilterMain : Component
{
    [Authored] private CommonFilterButtons m_years = null!;
    [Authored] private CommonFilterButtons m_kinds = null!;

    /// <summary>
    /// Built at the first read, because m_years is still null when the component is constructed.
    /// Later reads get the same object, so the group is set up once.
    /// </summary>
    public FilterBase gridFilter1 => field ??= new FilterBase(m_years);

    public FilterBase gridFilter2 => field ??= new FilterBase(m_kinds);

    /// <summary>A group whose first button means "all". Each of the others stands for a bit, from the lowest up.</summary>
    public sealed class FilterBase
    {
        private readonly CommonFilterButtons m_group;

        public FilterBase(CommonFilterButtons group)
        {
            m_group = group;
            group.SetMultiPress(true);
            group.SetAllFlag(0);
            btnlist = Array.ConvertAll(group.Button, button => new FilterButton(button));
        }

        public FilterButton[] btnlist { get; }

        /// <summary>Every bit comes to the same as none.</summary>
        public int Bits
        {
            // The "all" button is skipped, so the button at index 1 gives bit 0. With those at 1
            // and 3 lit, the sum is 1 + 4 = 5; with only "all" lit it is 0.
            get => btnlist.Skip(1).Select((button, bit) => button.IsSpriteOn ? 1 << bit : 0).Sum();
            set
            {
                // Starts from "all", which clears the others, and then presses those whose bits
                // are set. For 5 these are the buttons at 1 and 3; for 0 there are none, so "all"
                // stays lit.
                BtnOn(0, true);
                for (var i = 1; i < btnlist.Length; i++)
                    BtnOn(i, (value >> (i - 1) & 1) == 1);
            }
        }

        /// <summary>
        /// Null for an index outside the group, so the numbered members below do nothing, or give
        /// false or null, where there is no such button.
        /// </summary>
        public FilterButton? Btn(int index) => btnlist.ElementAtOrDefault(index);

        public FilterButton? Btn01 => Btn(0);
        public FilterButton? Btn02 => Btn(1);
        public FilterButton? Btn03 => Btn(2);
        public FilterButton? Btn04 => Btn(3);

        public void Btn01On(bool on) => BtnOn(0, on);
        public void Btn02On(bool on) => BtnOn(1, on);
        public void Btn03On(bool on) => BtnOn(2, on);
        public void Btn04On(bool on) => BtnOn(3, on);

        public bool IsBtn01On => Btn01 is { IsSpriteOn: true };
        public bool IsBtn02On => Btn02 is { IsSpriteOn: true };
        public bool IsBtn03On => Btn03 is { IsSpriteOn: true };
        public bool IsBtn04On => Btn04 is { IsSpriteOn: true };

        public bool IsEnableBtn01 => IsBtn01On;
        public bool IsEnableBtn02 => IsBtn02On;
        public bool IsEnableBtn03 => IsBtn03On;
        public bool IsEnableBtn04 => IsBtn04On;

        public void Btn01Enable(bool on) => Btn01?.Enable(on);
        public void Btn02Enable(bool on) => Btn02?.Enable(on);
        public void Btn03Enable(bool on) => Btn03?.Enable(on);
        public void Btn04Enable(bool on) => Btn04?.Enable(on);

        public void Btn01Text(string text) => Btn01?.Set(text);
        public void Btn02Text(string text) => Btn02?.Set(text);
        public void Btn03Text(string text) => Btn03?.Set(text);
        public void Btn04Text(string text) => Btn04?.Set(text);

        public TouchListener? Btn01EventListener => Btn01?.GetEL();
        public TouchListener? Btn02EventListener => Btn02?.GetEL();
        public TouchListener? Btn03EventListener => Btn03?.GetEL();
        public TouchListener? Btn04EventListener => Btn04?.GetEL();

        /// <summary>The first button can only be turned on, which turns all others off.</summary>
        private void BtnOn(int index, bool on)
        {
            // SelectButton serves for on and off alike, so it is called only if the button isn't
            // yet in the wanted state. Index 0 is always wanted on, whatever is asked.
            if (Btn(index) is { } button && button.IsSpriteOn != (on || index == 0))
                m_group.SelectButton(index);
        }
    }

    /// <summary>One button by itself, without the rule of its group.</summary>
    public sealed class FilterButton(CommonFilterButton button)
    {
        public bool IsSpriteOn => button.IsOn;

        public bool IsEnable => button.Object.ActiveInHierarchy;

        public void SpriteOn(bool on) => button.EnableButtonColor(on);

        public void Enable(bool on) => button.Object.SetActive(on);

        public void Set(string text) => button.SetLabel(text);

        public TouchListener GetEL() => AppClickSoundEventClick.Get(button.Object);
    }
}
